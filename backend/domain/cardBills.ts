import { counts, groupBy, sum } from './transactions';
import type { Transaction, User } from './types';

export const CARD_BILL = 'Credit card payment';

const isBill = ({ txn_category }: Transaction) => txn_category === CARD_BILL;

/** The card's last digits end the line on the statement. */
const maskOf = ({ plaid_dirty_name }: Transaction) =>
  /\d{4}$/.exec(plaid_dirty_name ?? '')?.[0] ?? '';

/** The credit cards whose bills a linked account pays, but which are not linked themselves. */
export const unlinkedCardsOf = (user: User, expenses: Transaction[]) => {
  const linked = user.accounts.filter(({ unlinked }) => !unlinked);
  const payers = new Set(linked.map(({ id }) => id));
  const bills = expenses.filter((one) => isBill(one) && payers.has(one.plaid_account_id ?? 0));
  const known = new Set(['', ...linked.map(({ mask }) => mask)]);
  const others = expenses.filter((one) => counts(one) && !isBill(one));
  const deductible = sum(others, (one) =>
    one.classification_status === 'ND' ? 0 : one.tax_deductible_amount,
  );
  const share = deductible / (sum(others, (one) => one.current_amount) || 1);
  return [...groupBy(bills, maskOf)]
    .filter(([mask]) => !known.has(mask))
    .map(([mask, paid]) => ({
      mask,
      merchant_name: paid[0]!.merchant_name,
      /** As much of what the card bought as of the other expenses. */
      deductible: sum(paid, (one) => one.current_amount) * share,
    }));
};
