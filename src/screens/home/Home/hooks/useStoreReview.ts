import { useEffect } from 'react';
import { shouldShowNativePopUp, showInAppReviewModalIfAvailable } from '@/services/ratingRules';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';

const DELAY_MS = 2000;

const isDone = () =>
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.showNativeRatingsOnAppLaunch, false));

/** Asks for a review in the store when the rating of an earlier start owes it. */
export const useStoreReview = () =>
  useEffect(() => {
    if (!shouldShowNativePopUp()) return;
    const timer = setTimeout(() => void showInAppReviewModalIfAvailable(isDone), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
