import { useEffect, useRef } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { fetchItemizedData, fetchTxnsTotalSummary } from '@/services/transactions/loads';
import { getTotalDeduction } from '@/services/transactions/selectors';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { OBSOLETE, FAILED, PENDING } = REDUX_STATUS;

/**
 * Loads the year's deductions and totals again once decisions have outdated them. The last decision
 * may be saved only after the home has opened, so it keeps watching while it is in front.
 */
export const useFreshTotals = (isFocused: boolean, appYear: number) => {
  const itemizedStatus = useSelector(getItemizedStatus);
  const totalsStatus = useSelector((state) => state.txnsTotalSummary.status);
  const openedFor = useRef<number>(undefined);
  const totalsYear = useRef(appYear);

  useEffect(() => {
    if (!isFocused) openedFor.current = undefined;
    // Another effect of the same opening may have asked already.
    const status = getItemizedStatus(getState());
    if (!isFocused || status === PENDING) return;
    const isOpening = openedFor.current !== appYear;
    openedFor.current = appYear;
    const isMissing = getTotalDeduction(getState()) === undefined || status === FAILED;
    if (status === OBSOLETE || (isOpening && isMissing))
      void dispatch(fetchItemizedData({ appYear }));
  }, [isFocused, appYear, itemizedStatus]);

  useEffect(() => {
    // The year is also switched on other screens, which show the totals too.
    const isOtherYear = totalsYear.current !== appYear;
    totalsYear.current = appYear;
    if (isOtherYear || (isFocused && totalsStatus === OBSOLETE))
      void dispatch(fetchTxnsTotalSummary(appYear));
  }, [isFocused, appYear, totalsStatus]);
};
