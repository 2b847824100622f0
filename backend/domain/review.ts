import { EXPENSE_CATEGORIES } from './taxonomy/expenses';
import { counts, groupBy, transactionsOfYear } from './transactions';
import type { Transaction, User } from './types';

export const isUndecided = ({ state, bucket }: Transaction) =>
  state === 'READY' && bucket === 'NORMAL';

/** A card of the review: what the A.I. has decided does not wait for the person. */
export const isPossibleDeduction = (expense: Transaction) =>
  expense.classification_status === 'PS' && isUndecided(expense);

/** The order of the review: learning cards in the taxonomy's order, then the other merchants. */
export const possibleToShow = (user: User, year: number) => {
  const list = transactionsOfYear(user, year).filter(counts).filter(isUndecided);
  const idsByMerchant = (transactions: Transaction[]) =>
    [...groupBy(transactions, ({ merchant_name }) => merchant_name).values()].map((group) =>
      group.map(({ id }) => id),
    );
  const cardOf = ({ txn_category }: Transaction) =>
    (Object.hasOwn(EXPENSE_CATEGORIES, txn_category) && EXPENSE_CATEGORIES[txn_category]?.name) ||
    'Other';
  const byCard = groupBy(list.filter(isPossibleDeduction), cardOf);
  const order = new Set(Object.values(EXPENSE_CATEGORIES).flatMap((card) => card?.name ?? []));
  const grouped: Record<string, number[][]> = {};
  for (const card of [...order, 'Other']) {
    const transactions = byCard.get(card);
    if (transactions) grouped[card] = idsByMerchant(transactions);
  }
  return {
    lc_grouped_txns: grouped,
    income_txns: idsByMerchant(
      list.filter(({ classification_status }) => classification_status === 'PI'),
    ),
  };
};

export const hasExpensesToReview = (user: User, year: number) =>
  Object.keys(possibleToShow(user, year).lc_grouped_txns).length > 0;
