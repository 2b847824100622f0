/*
 * Exercises the swipe module as a whole: the seal shown during a drag, the recommendation for a
 * group of expenses and the progress of a review. All of it is reached through one import, so
 * these tests also fail when the module stops exporting one of the names. The cases are tables of
 * input and expected output, and no state passes between them.
 */
import * as swipe from './swipe';

// Positive dy is a drag downwards. In the last row both distances exceed 50, so the direction
// decides for "Accept".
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
  expect(swipe.getSealType(dx, dy)).toBe(seal);
});

const {
  LATER,
  MERCHANT_LIST_VIEW: BY_MERCHANT,
  CATEGORY_LIST_VIEW: BY_CATEGORY,
  ONE_AT_A_TIME: ONE,
  REJECT,
} = swipe.RECOMMENDED_ACTION;

// The two Uber rows differ only in the count: 31 still gets a list, while NaN is not above the
// limit and falls through to LATER. The Deli rows show that nine meals are not offered one at a
// time.
test.each([
  // category, merchant, expenses, merchants in the category, recommendation, copies
  ['Other', 'Amazon', 15, 1, ONE, 'HETEROGENEOUS_MERCHANT_ONE_AT_A_TIME'],
  ['Other', 'Amazon', 16, 1, BY_CATEGORY, 'HETEROGENEOUS_MERCHANT_LIST_VIEW'],
  ['ATM withdrawal', 'Amazon', 30, 1, BY_CATEGORY, 'HETEROGENEOUS_MERCHANT_LIST_VIEW'],
  ['Other', 'Amazon', 31, 1, LATER, 'HETEROGENEOUS_MERCHANT_LATER'],
  ['Other', 'Uber', 31, 1, BY_CATEGORY, 'HETEROGENEOUS_MERCHANT_LIST_VIEW'],
  ['Other', 'Uber', Number.NaN, 1, LATER, 'HETEROGENEOUS_MERCHANT_LATER'],
  ['ATM withdrawal', 'A bank', 31, 1, LATER, 'ATM_LATER'],
  ['Transfers', 'A bank', 30, 1, BY_CATEGORY, 'TRANSFERS_LIST_VIEW'],
  ['Credit card payment', 'A bank', 1, 1, REJECT, 'CC_REJECT_SINGULAR'],
  ['Credit card payment', 'A bank', 2, 1, REJECT, 'CC_REJECT_PLURAL'],
  ['Restaurant', 'Deli', 9, 1, BY_MERCHANT, 'MEALS_LIST_VIEW'],
  ['Restaurant', 'Deli', 9, 2, BY_CATEGORY, 'MEALS_LIST_VIEW'],
] as const)('%s at %s, %d expenses, %d merchants: %s', (...row) => {
  const [category, merchant, count, merchants, recommendation, copies] = row;
  const isMixed = merchant in swipe.HETEROGENEOUS_MERCHANT;
  const isSku = merchant in swipe.SKU_MERCHANT;
  expect(swipe.getRecommendedAction(category, count, merchants, isMixed, isSku)).toEqual({
    recommendation,
    copies: swipe.RECOMMENDATION_COPIES[copies],
  });
});

test('a category and a merchant without a rule get no recommendation', () => {
  expect('constructor' in swipe.HETEROGENEOUS_MERCHANT).toBe(false);
  // Even 99 expenses get nothing, since size matters only once a rule applies.
  expect(swipe.getRecommendedAction('Other', 99, 1, false, false)).toEqual({});
});

// With 2 of 3 left, a third is done: 10 + 0.9 * 33.3 gives 40. An empty review counts as finished.
test.each([
  [10, 0, 100],
  [10, 1, 91],
  [10, 10, 10],
  [3, 2, 40],
  [15, 4, 75],
  [30, 19, 42],
  [0, 0, 100],
])('of %d expenses %d are left: %d percent', (total, number, percentage) => {
  expect(swipe.getFinalPercentage({ total, number })).toBe(percentage);
});
