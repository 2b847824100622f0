/*
 * Checks direction and distance: 50 is still too short, and 100, 173 lies between two directions.
 */
import { getSealType } from './seal';

test.each([
  [60, 0, 'Accept'],
  [-60, 0, 'Reject'],
  [0, -60, 'CPA'],
  [0, 60, 'Later'],
  [50, 0, undefined],
  [0, -50, undefined],
  [100, 173, undefined],
  [100, 174, 'Later'],
  [60, -100, 'Accept'],
])('a drag by %d, %d shows %s', (dx, dy, seal) => {
  expect(getSealType(dx, dy)).toBe(seal);
});
