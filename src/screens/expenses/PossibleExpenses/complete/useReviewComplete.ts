/*
 * Runs the screen that ends a review: it reports the visit, loads the deduction summary and the
 * follow-up flow, and offers the stories. The state starts as pending, which shows the loader;
 * onDone then starts the requests, and the outcome of the summary decides between content and
 * failure. A retry only sets the state back to pending, so the next onDone does the actual work.
 */
import { useEffect, useRef, useState } from 'react';
import { WEBENGAGE_EVENT_NAMES } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { fetchSharableStories } from '@/services/actions/sharableStories';
import { logInfoEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { fetchItemizedData } from '@/services/transactions/loads';
import { useReviewCompleteFlow } from '@/shared/ReviewCompleteFlow';
import { selectReviewCompleteEntryPointSeenOnce } from '@/store/selectors/user';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useRedirectedFromDeductionSummary } from './useRedirectedFromDeductionSummary';

const { PENDING, SUCCEEDED, FAILED, OBSOLETE } = REDUX_STATUS;

export const useReviewComplete = (screen: string) => {
  const navigation = useAppNavigation();
  const isRedirected = useRedirectedFromDeductionSummary();
  const { fetchFlow, navigate, loading, buttonCopy, flow } = useReviewCompleteFlow();
  const appYear = useSelector((state) => state.appYear);
  const taxProfile = useSelector(getCurrentAppYearTaxProfileDetails);
  const hasStories = useSelector((state) => state.sharableStories.stories.length > 0);
  const hasSeenStories = useSelector(selectReviewCompleteEntryPointSeenOnce);
  const summaryStatus = useSelector(getItemizedStatus);
  // Kept apart from the status in the store, so that a later refetch in the background does not
  // bring back the pending or failed state.
  const [summary, setSummary] = useState<typeof PENDING | typeof SUCCEEDED | typeof FAILED>(
    PENDING,
  );

  // Outlives retries without causing a redraw: the summary is asked for on each onDone, the flow
  // only on the first.
  const wasFlowAsked = useRef(false);

  const begin = useEffectEvent(() => {
    if (isRedirected) logInfoEvent({ short_desc: 'ClassifyComplete' });
    webengageTrackEvent(WEBENGAGE_EVENT_NAMES.POSSIBLE_COMPLETE_MESSAGE, {});
    void dispatch(fetchSharableStories());
  });
  // The empty list makes this run once on mount, so a later change of state does not report the
  // visit twice.
  useEffect(() => begin(), []);

  const fetchSummary = async () => {
    await dispatch(fetchItemizedData({ appYear }));
    // Read from the store after the wait, because summaryStatus still has the value of the render
    // in which this function was made.
    const hasFailed = getItemizedStatus(getState()) === FAILED;
    setSummary(hasFailed ? FAILED : SUCCEEDED);
  };

  // The last decisions may reach the backend after the summary was made.
  const isOutdated = summary === SUCCEEDED && summaryStatus === OBSOLETE;
  // Runs when the flag or the year changes, not on each render. The result is not written to the
  // local state, so a failure here does not set hasFailed.
  useEffect(() => {
    if (isOutdated) void dispatch(fetchItemizedData({ appYear }));
  }, [isOutdated, appYear]);

  return {
    navigation,
    taxProfile,
    flow,
    flowCtaCopy: buttonCopy,
    onPressFlowCta: navigate,
    shouldShowSharableStoriesEntryPoint: hasStories && !hasSeenStories,
    hasFailed: summary === FAILED,
    showLoader: summary === PENDING || loading,
    /** Starts over with the loader, which then asks again. */
    onRetry: () => setSummary(PENDING),
    onDone: () => {
      void fetchSummary();
      if (wasFlowAsked.current) return;
      wasFlowAsked.current = true;
      void fetchFlow();
    },
    onPressViewStories: () => {
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.reviewCompleteEntryPointSeenOnce, true));
      void dispatch(fetchSharableStories());
      navigation.navigate(APP_ROUTE_NAMES.SharableStories.IntroLanding, { entryPoint: screen });
    },
  };
};
