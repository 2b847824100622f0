import { useState } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { fetchItemizedData } from '@/services/transactions/loads';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** The stored deductions of the selected year, and how their latest refresh has gone. */
export const useSummaryRefresh = () => {
  const appYear = useSelector((state) => state.appYear);
  const summary = useSelector((state) => state.transactionsData.itemizedData[appYear]);
  const [hasFailed, setHasFailed] = useState(false);

  return {
    appYear,
    summary,
    hasFailed,
    /** Tells whether the new figures have arrived. */
    refresh: async () => {
      setHasFailed(false);
      await dispatch(fetchItemizedData({ appYear }));
      const failed = getItemizedStatus(getState()) === REDUX_STATUS.FAILED;
      setHasFailed(failed);
      return !failed;
    },
  };
};
