import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { fetchMissingExpensesWithoutLoader } from '@/services/actions/missingExpenses';
import { trackScreenOpen } from '@/services/analytics/events';
import { selectMissingExpensesData } from '@/store/slices/missingExpenses';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** What the banks did not deliver, asked for anew at every focus: statements may have arrived. */
export const useMissingExpenses = (screen: string) => {
  useFocusEffect(
    useCallback(() => {
      trackScreenOpen(screen);
      void dispatch(fetchMissingExpensesWithoutLoader());
    }, [screen]),
  );
  return useSelector(selectMissingExpensesData);
};
