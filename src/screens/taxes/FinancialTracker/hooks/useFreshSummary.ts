/*
 * Requests the totals of the selected year when they are missing, obsolete, failed or of another
 * year, and returns their load status. The effect runs again on each change of focus, year or
 * status, and the two refs keep it from asking endlessly.
 */
import { useEffect, useRef } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { fetchTxnsTotalSummary } from '@/services/transactions/loads';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { IDLE, OBSOLETE, FAILED, SUCCEEDED } = REDUX_STATUS;

/** Keeps the totals of the selected year up to date; after a failure each visit tries once more. */
export const useFreshSummary = (isFocused: boolean) => {
  const appYear = useSelector((state) => state.appYear);
  const status = useSelector((state) => state.txnsTotalSummary.status);
  const isBack = useRef(true);
  const askedYear = useRef<number>(undefined);

  useEffect(() => {
    if (!isFocused) {
      isBack.current = true;
      return;
    }
    // The home below may have asked already.
    const { txnsTotalSummary } = getState();
    const { year = appYear } = txnsTotalSummary.data[0] ?? {};
    // Without the check of askedYear, an answer that still carries another year would be requested
    // again after every success. Empty data counts as the selected year.
    const isOtherYear =
      txnsTotalSummary.status === SUCCEEDED && year !== appYear && askedYear.current !== appYear;
    const isFailedBefore = txnsTotalSummary.status === FAILED && isBack.current;
    isBack.current = false;
    const isDue = txnsTotalSummary.status === IDLE || txnsTotalSummary.status === OBSOLETE;
    if (!isDue && !isFailedBefore && !isOtherYear) return;
    askedYear.current = appYear;
    void dispatch(fetchTxnsTotalSummary(appYear));
  }, [isFocused, appYear, status]);

  return status;
};
