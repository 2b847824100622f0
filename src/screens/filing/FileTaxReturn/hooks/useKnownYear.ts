/*
 * Lets a step wait for the filing year's data before it goes on. A caller hands over a
 * continuation, which starts the loads that are needed and is kept in state. An effect runs it
 * once both the expenses and the missing ones are there and the filing has focus. Meanwhile the
 * overlay shows loading or, after a failure, an error with a retry.
 */
import { useCallback, useEffect, useState } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import type { CompStatusOverlay2Props } from '@/kit/StatusOverlay';
import { fetchMissingExpensesIfNeeded } from '@/services/actions/missingExpenses';
import { fetchTransactions } from '@/services/transactions/loads';
import { useIsYearLoaded } from '@/shared/WaitForTransactions';
import { selectMissingExpensesStatus } from '@/store/slices/missingExpenses';
import { isYearLoaded } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { TAX_FILING_YEAR } from '../data/vocabulary';

const { FAILED, PENDING, SUCCEEDED } = REDUX_STATUS;

/**
 * Also serves as the retry. The transactions are not requested again while a load is running or
 * when the year is already there.
 */
const loadWhatIsMissing = () => {
  const { transactionsData } = getState();
  if (transactionsData.status !== PENDING && !isYearLoaded(transactionsData, TAX_FILING_YEAR))
    dispatch(fetchTransactions());
  dispatch(fetchMissingExpensesIfNeeded());
};

/** Holds a step back until the year's expenses, and the list of missing ones, are there. */
export const useKnownYear = (isFocused: boolean) => {
  // The function is wrapped in an object because a state setter would call a bare function as an
  // updater. Only one continuation is held, so a later one replaces an earlier one.
  const [waiting, setWaiting] = useState<{ goOn: () => void } | null>(null);
  useIsYearLoaded();
  const isLoaded = useSelector(({ transactionsData }) =>
    isYearLoaded(transactionsData, TAX_FILING_YEAR),
  );
  const listStatus = useSelector(({ transactionsData }) => transactionsData.status);
  const missingStatus = useSelector(selectMissingExpensesStatus);
  const isKnown = isLoaded && missingStatus === SUCCEEDED;
  // A failed transaction load counts only while the year is not loaded; expenses that are already
  // there remain usable.
  const hasFailed = missingStatus === FAILED || (!isLoaded && listStatus === FAILED);

  useEffect(() => {
    if (!waiting || !isKnown || !isFocused) return;
    // Cleared before going on: if the continuation asks to wait again, its new request must not be
    // wiped out by this reset.
    setWaiting(null);
    waiting.goOn();
  }, [waiting, isKnown, isFocused]);

  const whenYearIsKnown = useCallback((goOn: () => void) => {
    loadWhatIsMissing();
    setWaiting({ goOn });
  }, []);

  const overlay: CompStatusOverlay2Props = {
    isVisible: isFocused && waiting !== null,
    overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
    buttonTitle: 'Retry',
    onButtonPress: loadWhatIsMissing,
    // Going back drops the waiting step, but the loads that were started carry on.
    onBack: () => setWaiting(null),
  };
  return { whenYearIsKnown, overlay };
};
