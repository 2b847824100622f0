import { isUndecided } from '../../domain/review';
import { counts, isDeposit, sum, transactionsOfYear } from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';

/** How far the analysis of the past has come, per year. */
export const historyCounts = (user: User, years: number[]) => {
  const perYear = (count: (expenses: Transaction[]) => number) =>
    Object.fromEntries(
      years.map((year) => [
        year,
        count(transactionsOfYear(user, year).filter((item) => counts(item) && !isDeposit(item))),
      ]),
    );
  return {
    total_expenses: perYear((list) => list.length),
    unique_merchants: perYear((list) => new Set(list.map((item) => item.merchant_name)).size),
    data_points_examined: perYear((list) => list.length * 14),
    possible_cards: perYear(
      (list) =>
        list.filter((item) => item.classification_status === 'PS' && isUndecided(item)).length,
    ),
    rent_txns_count: perYear((list) => list.filter((item) => item.txn_category === 'Rent').length),
    sum_of_expenses: perYear((list) => sum(list, (item) => item.current_amount)),
  };
};
