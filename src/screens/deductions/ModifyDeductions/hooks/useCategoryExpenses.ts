/*
 * Joins one category of the selected year's itemized data to the expenses behind it. The
 * category's row supplies transaction ids and the deductible amount, and the year's expenses
 * supply the records, from which the spent amount is summed. The load flags combine the expense
 * list, the year's sums and the fetch status.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { TransactionId } from '@/contract/records/transactions';
import { fetchItemizedData } from '@/services/transactions/loads';
import {
  getTotalAndDeductionAmountFromExpenses,
  indexById,
} from '@/services/transactions/selectors';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useYearDeductions } from './useYearDeductions';

const NONE: TransactionId[] = [];

/** One personal deduction with its expenses. */
export const useCategoryExpenses = (categoryName: string) => {
  const year = useYearDeductions();
  const isSummedUp = useSelector((state) => isYearSummedUp(state.transactionsData, state.appYear));
  const status = useSelector(getItemizedStatus);

  // If two rows share the display name, the last one is taken.
  const row = year.deductionData.sch_a_category_wise_data.findLast(
    ({ category_display_name }) => category_display_name === categoryName,
  );
  const byId = indexById(year.expenses);
  // Ids [a, b] with only a loaded give one expense: a missing record becomes an empty array, which
  // flatMap drops.
  const expenses = (row?.txn_ids ?? NONE).flatMap((id) => byId.get(id) ?? []);
  // A failed fetch counts as a failure only while the year has no sums, so sums that are already
  // there stay in use.
  return {
    expenses,
    spentAmount: getTotalAndDeductionAmountFromExpenses(expenses).totalAmount,
    deductibleAmount: row?.amount ?? 0,
    info: row?.info ?? '',
    pendingAmount: year.pendingAmount,
    hasList: year.hasLoaded,
    hasLoaded: year.hasLoaded && isSummedUp,
    hasFailed: !isSummedUp && status === REDUX_STATUS.FAILED,
    reLoad: () => dispatch(fetchItemizedData({ appYear: getState().appYear })),
  };
};

export type CategoryExpenses = ReturnType<typeof useCategoryExpenses>;
