/*
 * Reports a completed tax profile through an effect, using the stored list of visited screens as
 * the memory of whether that was done before.
 */
import { useEffect } from 'react';
import { VISITED_SCREEN_NAMES_IN_BACKEND as SCREENS } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { postUserVisitedScreenAction } from '@/services/actions/appData';
import { logInfoEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** Tells the backend, once for each person, that nothing is missing any more. */
export const useCompletionRecord = (isComplete: boolean) => {
  const { data: visited, status } = useSelector((state) => state.userVisitedScreens);
  const isKnown = status === REDUX_STATUS.SUCCEEDED;
  useEffect(() => {
    // Until that list has loaded, a missing entry proves nothing, and going on would log and post
    // again for someone already recorded.
    if (!isComplete || !isKnown || visited.has(SCREENS.TAX_PROFILE_COMPLETE)) return;
    logInfoEvent({ short_desc: 'tax_profile_completed' });
    void dispatch(postUserVisitedScreenAction(SCREENS.TAX_PROFILE_COMPLETE));
  }, [isComplete, isKnown, visited]);
};
