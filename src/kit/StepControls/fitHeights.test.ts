/*
 * Checks which heights a sheet keeps in an area of 500, where the three shares come to 300, 400
 * and 500.
 */
import { fitHeights } from './fitHeights';

const HEIGHTS = ['60%', '80%', '100%'];

test.each([
  ['fits', 300, HEIGHTS],
  ['is a little too high', 350.2, [351, '80%', '100%']],
  ['needs more than the second height', 450, [450, '100%']],
  ['fits nowhere', 700, ['100%']],
])('content that %s', (_, content, heights) => {
  // 350.2 is above 300, so the lowest height becomes 351, rounded up to leave room for the
  // fraction.
  expect(fitHeights(HEIGHTS, { area: 500, content })).toEqual(heights);
  // Before the window has been measured nothing is known.
  expect(fitHeights(HEIGHTS, { area: 0, content })).toEqual(HEIGHTS);
});
