/*
 * Checks the two pure rules of the card stack on plain values, without rendering: which way a
 * released card goes, and which swiped cards stay on the list once the owner's deck has changed.
 */
import { directionOfRelease, type GoneCard, type Keyed, settleGone } from './deck';

const limits = { horizontal: 60, vertical: 80 };

// The limits are exclusive: 60 sideways goes back, 61 leaves. The axis is chosen before the
// distance, so 55, -95 goes back although 95 exceeds the vertical 80: it counts as sideways, where
// 55 is short of 60.
test.each([
  [61, 0, [], 'right'],
  [-61, 0, [], 'left'],
  [60, 0, [], undefined],
  [0, -81, [], 'top'],
  [0, 81, [], 'bottom'],
  [0, 80, [], undefined],
  // Steeper than the horizontal, but still sideways: the seal on the card says the same.
  [70, -110, [], 'right'],
  [55, -95, [], undefined],
  [61, 0, ['right'], undefined],
  [61, 0, ['left', 'top'], 'right'],
] as const)('a card released at %d, %d with %j closed goes %s', (dx, dy, closed, expected) => {
  expect(directionOfRelease(dx, dy, limits, closed)).toBe(expected);
});

const gone = (key: number, isFlying: boolean, isTaken: boolean): GoneCard<Keyed> => ({
  card: { key },
  direction: 'left',
  isFlying,
  isTaken,
});

test.each([
  ['undecided, still in the deck', gone(1, false, false), [1, 2], [gone(1, false, false)]],
  ['taken out while it flies', gone(1, true, false), [2], [gone(1, true, true)]],
  ['taken out after it has landed', gone(1, false, false), [2], []],
  ['landed after it was taken out', gone(1, false, true), [2], []],
  ['put back by an undo during its flight', gone(1, true, true), [1, 2], []],
])('a swiped card, %s', (_, entry, deck, expected) => {
  const cards = deck.map((key) => ({ key }));
  expect(settleGone([entry], cards)).toEqual(expected);
});
