/*
 * Fetches the transactions once haveArrived turns true and translates the load status into overlay
 * props, with a retry that runs the same load.
 */
import { useEffect } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { fetchTransactions } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const load = () => void dispatch(fetchTransactions());

/** Loads what the statements brought, or it would count as reviewed; gives the overlay meanwhile. */
export const useNewExpenses = (haveArrived: boolean) => {
  const status = useSelector(({ transactionsData }) => transactionsData.status);
  useEffect(() => {
    if (haveArrived) load();
  }, [haveArrived]);
  // Undefined means no overlay. Once statements have arrived, a status other than SUCCEEDED keeps
  // the screen covered, so the review cannot start on old data.
  if (!haveArrived || status === REDUX_STATUS.SUCCEEDED) return undefined;
  const hasFailed = status === REDUX_STATUS.FAILED;
  return {
    overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
    isVisible: true,
    buttonTitle: 'Retry',
    onButtonPress: load,
  };
};
