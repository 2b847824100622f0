import { useEffect, useState } from 'react';
import { CompStatusOverlay2, LoadingOverlay } from '@/common/StatusOverlay';
import { OVERLAY_TYPE } from '@/constants/classification';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { isTransactionsDataLoadingSucceeded } from '@/store/selectors/home';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { homeActions } from '../data/homeActions';
import { getReadiness, retryFailedSources } from '../data/readiness';

/** With the expenses there, the screen already says the truth: a short wait needs no curtain. */
const PATIENCE_MS = 500;

const useHasPassed = (milliseconds: number) => {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return hasPassed;
};

const retry = () => {
  dispatch(retryFailedSources());
  // Nothing waits for the percentages, so nothing has noted whether they came.
  void homeActions.fetchTaxProfileCompletePercentage(APP_CURR_YEAR);
  void homeActions.fetchTaxProfileCompletePercentage(APP_PREV_YEAR);
};

/** Covers the home until its data has been there once. */
export const HomeGate = ({ isFocused }: { isFocused: boolean }) => {
  const readiness = useSelector(getReadiness);
  const hasExpenses = useSelector(isTransactionsDataLoadingSucceeded);
  const [hasBeenReady, setHasBeenReady] = useState(readiness === 'ready');
  const isLate = useHasPassed(PATIENCE_MS);
  if (readiness === 'ready' && !hasBeenReady) setHasBeenReady(true);

  if (hasBeenReady || !isFocused) return null;
  if (readiness === 'failed')
    return (
      <CompStatusOverlay2
        isVisible
        overlayType={OVERLAY_TYPE.ERROR}
        screen="HomeScreen"
        buttonTitle="Retry"
        onButtonPress={retry}
      />
    );
  return <LoadingOverlay isVisible={isLate || !hasExpenses} screen="HomeScreen" />;
};
