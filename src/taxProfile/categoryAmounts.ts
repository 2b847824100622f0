/*
 * Works out what was spent in a category and how much of it is deductible, and words both as a
 * text. The two category functions differ in the selector that finds the row; amountsOf then adds
 * up the expenses which that row lists, but takes the deductible amount from the row as it is.
 */
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';
import type { TransactionRecord } from '@/contract/records/transactions';
import {
  getSchACategoryData,
  getSchCCategoryData,
  indexById,
} from '@/services/transactions/selectors';
import { getPercentageValue } from './helpers';

/** What was spent in a category, and how much of that is deductible. */
export type CategoryAmounts = { totalAmount: number; deductionAmount: number };

type CategoryQuery = {
  allExpenses?: readonly TransactionRecord[];
  deductionData?: ItemizedDeductionSummary;
  category: string;
};

const amountsOf = (
  { amount, txn_ids }: Partial<ItemizedDeductionRow>,
  allExpenses: readonly TransactionRecord[] = [],
): CategoryAmounts => {
  // The index over all expenses is built only when the row lists any.
  const expenses = txn_ids?.length ? indexById(allExpenses) : undefined;
  let totalAmount = 0;
  // The set counts an id once, however often it is listed: a, a and b with 50 and 70 give 120. An
  // id without a known expense adds 0.
  for (const id of new Set(txn_ids)) totalAmount += expenses?.get(id)?.current_amount ?? 0;
  return { totalAmount, deductionAmount: amount ?? 0 };
};

export const getTotalAndDeductionAmountForSchCCategory = (query: CategoryQuery) =>
  amountsOf(getSchCCategoryData(query.deductionData, query.category), query.allExpenses);

export const getTotalAndDeductionAmountForSchACategory = (query: CategoryQuery) =>
  amountsOf(getSchACategoryData(query.deductionData, query.category), query.allExpenses);

/** "$120 (~40% on overall)", or the given text when nothing was spent. */
export const deductibleShareText = (
  { totalAmount, deductionAmount }: CategoryAmounts,
  withoutExpenses: string,
): string => {
  // Both null and NaN mean that there is no share to show.
  const share = getPercentageValue(deductionAmount, totalAmount);
  return share === null || Number.isNaN(share)
    ? withoutExpenses
    : `${CurrencyNumberFormatNoDec(deductionAmount)} (~${share}% on overall)`;
};
