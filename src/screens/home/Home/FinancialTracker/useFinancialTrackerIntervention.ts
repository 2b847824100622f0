import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingExpenseFeature,
} from '@/shared/hooks/financialTracker';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { usePrompt } from '../hooks/usePrompt';

const { isFTInterventionShown: SHOWN } = PERSIST_REDUX_PATHS;

const isHalfwayDown = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height / 2 > contentSize.height / 2;

/** Opens the tracker's introduction, once, when the home has been scrolled halfway down. */
export const useFinancialTrackerIntervention = (isFocused: boolean) => {
  // It goes down while the tracker opens over the home.
  const [isContinued, setIsContinued] = useState(false);
  const { isOpen, ask, close } = usePrompt(isFocused || isContinued);
  const isUserUsingExpenseFeature = useIsUserUsingExpenseFeature();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  const isShown = useSelector(({ persistedUserData }) => persistedUserData[SHOWN]);
  const mayOpen = isUserUsingExpenseFeature && !isSetupDone && !isShown;

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (mayOpen && isHalfwayDown(nativeEvent)) ask();
    },
    [mayOpen, ask],
  );
  const onCloseFTIntervention = useCallback(() => {
    dispatch(savePersistedData(SHOWN, true));
    setIsContinued(false);
    close();
  }, [close]);
  return {
    onScroll,
    isFTInterventionVisible: isOpen,
    onContinue: useCallback(() => setIsContinued(true), []),
    onCloseFTIntervention,
  };
};
