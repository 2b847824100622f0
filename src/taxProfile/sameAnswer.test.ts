/*
 * Checks which answers count as equal: blank parts are ignored, but zero and false are answers.
 */
import { isSameAnswer } from './sameAnswer';

test.each<[one: unknown, other: unknown, isSame: boolean]>([
  [undefined, '', true],
  [null, [], true],
  [{ city: '', state: [] }, undefined, true],
  [[{ name: '' }], [], true],
  [{ city: 'Bend' }, { city: 'Bend', apartment: ' ' }, true],
  [1250, '1250', true],
  [0, '', false],
  [false, null, false],
  [['Ohio'], ['Ohio', 'Utah'], false],
  [['Ohio'], 'Ohio', false],
  [{ Ohio: null }, { Ohio: false }, false],
])('%j and %j say the same: %s', (one, other, isSame) => {
  expect(isSameAnswer(one, other)).toBe(isSame);
  // Swapping the arguments must not matter, so each row is tested both ways.
  expect(isSameAnswer(other, one)).toBe(isSame);
});
