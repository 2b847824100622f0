/*
 * Checks what the shared field for phone numbers and addresses shows after typing, pasting,
 * correcting and deleting. The helper feeds each key through afterChange on top of the text shown
 * so far, as a real field would.
 */
import { afterChange, nothingTyped } from './numberOrEmail';

const type = (text: string, before = nothingTyped) =>
  [...text].reduce((field, key) => afterChange(field, field.shown + key), before);

test.each([
  ['503', '(503'],
  ['5035550142', '(503) 555-0142'],
  ['50355501429', '(503) 555-0142'],
  ['503.555.0142', '(503) 555-0142'],
  ['503-555-0142 ', '(503) 555-0142'],
  ['15035550142', '(503) 555-0142'],
  ['+1 (503) 555-0142', '(503) 555-0142'],
  ['123ann@home.test', '123ann@home.test'],
  ['123-4.ann@home.test', '123-4.ann@home.test'],
  ['13812345678@home.test', '13812345678@home.test'],
  ['50355501429@home.test', '50355501429@home.test'],
  ['ann@home.test', 'ann@home.test'],
])('%s typed key by key, or pasted, shows as %s', (text, shown) => {
  expect(type(text).shown).toBe(shown);
  expect(afterChange(nothingTyped, text).shown).toBe(shown);
});

test('correcting a digit of the area code keeps what follows', () => {
  // The changed text no longer begins with the one shown before, so the mask is stripped and the
  // nine digits 535550142 are formatted anew.
  const without = afterChange(type('5135550142'), '(53) 555-0142');
  expect(without.shown).toBe('(535) 550-142');
  expect(afterChange(without, '(5035) 550-142').shown).toBe('(503) 555-0142');
});

test('a number can be deleted key by key, and an address pasted over it', () => {
  let field = type('5035');
  const seen: string[] = [];
  while (field.shown) {
    field = afterChange(field, field.shown.slice(0, -1));
    seen.push(field.shown);
  }
  // With two digits left the bracket goes too: '(50' shows as '50', so deleting never gets stuck
  // on the mask.
  expect(seen).toEqual(['(503', '50', '5', '']);
  expect(afterChange(type('5035'), 'ann-lee@home.test').shown).toBe('ann-lee@home.test');
});
