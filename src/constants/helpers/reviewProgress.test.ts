/*
 * Pins the rounding as well: with 4 of 15 left, floating point lands just under 76 and is floored
 * to 75.
 */
import { getFinalPercentage } from './reviewProgress';

test.each([
  [10, 0, 100],
  [10, 1, 91],
  [10, 10, 10],
  [3, 2, 40],
  [15, 4, 75],
  [30, 19, 42],
  [0, 0, 100],
])('of %d expenses %d are left: %d percent', (total, number, percentage) => {
  expect(getFinalPercentage({ total, number })).toBe(percentage);
});
