/*
 * Loads the transactions for a focused screen and covers it meanwhile, with a retry if the load
 * fails. The status in the store drives both the effect and the choice of overlay.
 */
import { useEffect } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { CompStatusOverlay2, LoadingOverlay } from '@/kit/StatusOverlay';
import { fetchTransactions } from '@/services/transactions/loads';
import { hasListFailed } from '@/store/slices/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useNewTry } from '../hooks/useNewTry';

export { useIsYearLoaded, useYearExpenses } from './useYearExpenses';

/**
 * `void` drops the promise, so that `load` can serve as a plain handler.
 */
const load = () => void dispatch(fetchTransactions());

/** Covers a screen until the first transactions are there; later loads leave what is shown. */
export const WaitForTransactions = (props: { isFocused: boolean; screen?: string }) => {
  const { isFocused, screen } = props;
  const status = useSelector(({ transactionsData }) => transactionsData.status);
  useNewTry(isFocused, hasListFailed, load);
  useEffect(() => {
    // Only an idle list is loaded here. A failed one waits for the button or for `useNewTry`, so a
    // failure does not loop.
    if (isFocused && status === REDUX_STATUS.IDLE) load();
  }, [isFocused, status]);
  // Every status but FAILED draws the loading overlay, SUCCEEDED too, so the parent has to unmount
  // this once the list is there.
  return status === REDUX_STATUS.FAILED ? (
    <CompStatusOverlay2
      isVisible={isFocused}
      overlayType={OVERLAY_TYPE.ERROR}
      screen={screen}
      buttonTitle="Retry"
      onButtonPress={load}
    />
  ) : (
    <LoadingOverlay isVisible={isFocused} screen={screen} />
  );
};
