/*
 * Gives the deduction screens one view of the selected year: its expenses, its itemized data and
 * the amount still pending. On each focus it also dispatches a check for outdated itemized data.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { getExpenseStats } from '@/services/transactions/selectors';
import { useYearExpenses } from '@/shared/WaitForTransactions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * One shared array keeps the same reference between renders while nothing is loaded.
 */
const NONE: TransactionRecord[] = [];

/** The selected year's expenses and the deductions they add up to, as new as the last change. */
export const useYearDeductions = () => {
  const loaded = useYearExpenses();
  // Null and an empty year both become an empty list here; hasLoaded keeps them apart.
  const expenses = loaded ?? NONE;
  const deductionData = useSelector(
    ({ transactionsData, appYear }) => transactionsData.itemizedData[appYear],
  );
  useFocusEffect(
    useCallback(() => {
      void dispatch(fetchItemizedDataIfOutdated());
    }, []),
  );
  return {
    expenses,
    hasLoaded: loaded !== null,
    deductionData,
    pendingAmount: getExpenseStats(expenses).NORMAL.amount,
  };
};
