import { useEffect } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { fetchSelectedYearIfMissing } from '@/services/transactions/loads';
import type { RootState } from '@/store/rootState';
import { isYearLoaded } from '@/store/slices/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const selectExpenses = ({ transactionsData, appYear }: RootState): TransactionRecord[] | null =>
  isYearLoaded(transactionsData, appYear) ? transactionsData.allYearsExpenses[appYear] : null;

/** Whether the selected year's transactions have come, which they do without being asked for. */
export const useIsYearLoaded = () => {
  const appYear = useSelector((state) => state.appYear);
  const status = useSelector(({ transactionsData }) => transactionsData.status);
  useEffect(() => {
    dispatch(fetchSelectedYearIfMissing());
  }, [appYear, status]);
  return useSelector(({ transactionsData }) => isYearLoaded(transactionsData, appYear));
};

/**
 * The selected year's expenses, or null until they have come. Meanwhile a screen shows
 * `WaitForTransactions`: an empty list would mean that all is done.
 */
export const useYearExpenses = () => {
  useIsYearLoaded();
  return useSelector(selectExpenses);
};
