/*
 * Checks that missing and null amounts become 0 and a missing list becomes empty, while given
 * amounts stay.
 */
import { withAllAmounts } from './finTrackerAmounts';

test('amounts that the answer leaves out count as nothing', () => {
  // The sparse record breaks the declared type, hence the cast below.
  const sparse = { ytd: { income_amount: 120, se_tax: null }, monthly: [{ total_tax: 5 }] };
  const { ytd, monthly, quarterly } = withAllAmounts(sparse as never);
  expect(ytd).toMatchObject({ income_amount: 120, se_tax: 0, state_tax: 0, total_tax: 0 });
  expect(monthly).toEqual([{ income_amount: 0, expense_amount: 0, total_tax: 5 }]);
  expect(quarterly).toEqual([]);
});
