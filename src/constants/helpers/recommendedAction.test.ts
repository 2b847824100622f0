/*
 * Runs getRecommendedAction against a table of cases. Each row names a merchant, and the test
 * looks it up in the two merchant tables to get the flags that the function takes. The result is
 * compared with the copy objects themselves, so a changed wording does not break a row.
 */
import * as recommendations from './recommendations';
import { getRecommendedAction } from './recommendedAction';

const {
  LATER,
  MERCHANT_LIST_VIEW: BY_MERCHANT,
  CATEGORY_LIST_VIEW: BY_CATEGORY,
  ONE_AT_A_TIME: ONE,
  REJECT,
} = recommendations.RECOMMENDED_ACTION;

// The pairs 15/16 and 30/31 sit on both sides of the size limits. `as const` keeps the names of
// the copies literal, so that they can index RECOMMENDATION_COPIES.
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
  const isMixed = merchant in recommendations.HETEROGENEOUS_MERCHANT;
  const isSku = merchant in recommendations.SKU_MERCHANT;
  expect(getRecommendedAction(category, count, merchants, isMixed, isSku)).toEqual({
    recommendation,
    copies: recommendations.RECOMMENDATION_COPIES[copies],
  });
});

test('a category and a merchant without a rule get no recommendation', () => {
  // Guards the `in` lookups above: a table that inherits from Object.prototype would take a
  // merchant called "constructor" for a mixed one.
  expect('constructor' in recommendations.HETEROGENEOUS_MERCHANT).toBe(false);
  expect(getRecommendedAction('Other', 99, 1, false, false)).toEqual({});
});
