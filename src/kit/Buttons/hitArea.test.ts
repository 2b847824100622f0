/*
 * Checks the margins and paddings that hitAreaInBrowser works out, and the cases where it leaves a
 * style alone.
 */
import { hitAreaInBrowser } from './hitArea';

test('a bare icon gets more room, and the layout around it stays', () => {
  // Top: padding 2 + 4 = 6, margin 0 - 4 = -4. Left: 20 is capped at 8, so margin 12 - 8 = 4.
  const area = hitAreaInBrowser({ top: 4, left: 20 }, { marginLeft: 12, paddingVertical: 2 });
  expect(area).toEqual({
    marginTop: -4,
    paddingTop: 6,
    marginRight: 0,
    paddingRight: 0,
    marginBottom: 0,
    paddingBottom: 2,
    marginLeft: 4,
    paddingLeft: 8,
  });
});

// No slop, a box of its own, or a margin that is no number each give undefined.
test.each([
  [undefined, {}],
  [12, { width: 20 }],
  [12, { backgroundColor: 'red' }],
  [12, { minHeight: 44 }],
  [12, { marginLeft: '5%' as const }],
])('a slop of %s around %j changes nothing', (hitSlop, style) => {
  expect(hitAreaInBrowser(hitSlop, style)).toBeUndefined();
});
