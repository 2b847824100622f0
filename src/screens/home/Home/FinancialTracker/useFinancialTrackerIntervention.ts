import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingExpenseFeature,
} from '@/shared/hooks/financialTracker';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { isFTInterventionShown: SHOWN } = PERSIST_REDUX_PATHS;

const isHalfwayDown = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height / 2 > contentSize.height / 2;

/** Opens the tracker's introduction, once, when the home has been scrolled halfway down. */
export const useFinancialTrackerIntervention = () => {
  const [isFTInterventionVisible, setFTInterventionVisibility] = useState(false);
  const isUserUsingExpenseFeature = useIsUserUsingExpenseFeature();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  const isShown = useSelector(({ persistedUserData }) => persistedUserData[SHOWN]);
  const mayOpen = isUserUsingExpenseFeature && !isSetupDone && !isShown;

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (mayOpen && isHalfwayDown(nativeEvent)) setFTInterventionVisibility(true);
    },
    [mayOpen],
  );
  const onCloseFTIntervention = useCallback(() => {
    dispatch(savePersistedData(SHOWN, true));
    setFTInterventionVisibility(false);
  }, []);
  return { onScroll, isFTInterventionVisible, onCloseFTIntervention };
};
