/*
 * Runs the wording scripts as text on an imitation of the page that has one element, first for the
 * owner and then for the app, and checks the words after each.
 */
import { WORDING } from './wording';

const pageWith = (words: string) => {
  const element = {
    textContent: words,
    style: { cssText: '' },
    removeAttribute: () => {
      element.style.cssText = '';
    },
  };
  // `document` is a parameter of the built function, so the script sees this object instead of a
  // real page; null for `found` is a page without the line.
  const run = (script: string, found: typeof element | null = element) =>
    new Function('document', script)({ getElementById: () => found });
  return { element, run };
};

test.each([
  ['You saved', 'I saved', 'You saved'],
  ['You deducted', '   I deducted', '   You deducted'],
  // Only these words are known to fit.
  ['You saved a lot', 'You saved a lot', 'You saved a lot'],
])('"%s" is shared as "%s", and then reads "%s"', (before, shared, after) => {
  const { element, run } = pageWith(before);
  run(WORDING.owner);
  expect(element.textContent).toBe(shared);
  run(WORDING.app);
  expect(element.textContent).toBe(after);
  expect(element.style.cssText).toBe('');
});

test('a page without such words stays as it is', () => {
  const { run } = pageWith('');
  expect(() => run(WORDING.owner, null)).not.toThrow();
});
