/*
 * Keeps the state of one rating form and sends it to the backend. The setters fill in stars,
 * issues and words; submitFeedback then reads all three, stores the stars and the date in the
 * persisted data, sends the request and tells the caller by 'failed', 'sent' or 'best' how it
 * went. Nothing here navigates, so the caller has to act on that result.
 */
import { useState } from 'react';
import { useToast } from '@/kit/ToastBar';
import { logInfoEvent } from '@/services/analytics/events';
import { sumbitUserRatingAndFeedback } from '@/services/api/device';
import { notifyError } from '@/services/notices';
import { disableRateNativePopUpForCurrentSession } from '@/store/slices/app';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import type { RatingsFlow } from '../data/flows';

const { lastRatingDatePath, selectedRatingStar, showNativeRatingsOnAppLaunch } =
  PERSIST_REDUX_PATHS;

const BEST = 5;
/**
 * Reached for ratings below BEST alone, so 4 is the one rating that gets the second text.
 */
const thanksFor = (stars: number) =>
  stars < 4 ? 'We hear you. Will look into this.' : 'Thanks for your feedback!';

/** Stars, issues and words of one rating. Those out of sight after a change of stars are sent too. */
export const useAppRateAndFeedback = (flow: RatingsFlow) => {
  const { showToast } = useToast();
  // The profile flow starts from the stars stored last time, other flows from none. The
  // initializer runs on the first render, so a later change in the store does not move the stars.
  const [userRating, setUserRating] = useState(() =>
    flow === 'PROFILE' ? getState().persistedUserData[selectedRatingStar] : 0,
  );
  const [userSelectedPoints, setUserSelectedPoints] = useState<readonly string[]>([]);
  const [userFeedback, setUserFeedback] = useState('');
  const [loading, setLoading] = useState(false);

  // Works as a toggle: a second press on an issue takes it out again. New ones go to the end, so
  // they are sent in the order in which they were chosen.
  const setSelectedProblem = (issue: string) =>
    setUserSelectedPoints((chosen) =>
      chosen.includes(issue) ? chosen.filter((other) => other !== issue) : [...chosen, issue],
    );

  /** Resolves to whether the rating has arrived, and whether it was the best one. */
  const submitFeedback = async () => {
    // One string for the backend: 'Price' and then 'Others' become 'Price, Others', and no issue
    // gives an empty string.
    const predefined_feedback = userSelectedPoints.join(', ');
    setLoading(true);
    logInfoEvent({
      short_desc: 'RatingsSubmitFeedback',
      extraParams: {
        rating: userRating,
        issue_category: predefined_feedback,
        feedback: userFeedback,
        flow,
      },
    });
    // Stored before the request, so the stars are kept even when sending fails.
    dispatch(savePersistedData(selectedRatingStar, userRating));
    // A rating that fails counts too: nobody is asked again at once.
    dispatch(savePersistedData(lastRatingDatePath, new Date().toISOString()));
    try {
      await sumbitUserRatingAndFeedback({
        stars: userRating,
        predefined_feedback,
        custom_feedback: userFeedback,
      });
    } catch {
      logInfoEvent({ short_desc: 'RatingsFailed' });
      notifyError('Your rating could not be sent. Please try again.');
      return 'failed';
    } finally {
      // Runs before either return leaves the function, so a failed attempt ends the loading state
      // too and can be repeated.
      setLoading(false);
    }
    if (userRating < BEST) {
      showToast({ message: thanksFor(userRating) });
      return 'sent';
    }
    // Just a rating of 5 that has arrived gets this far: it switches the native prompt off for the
    // current session and stores the flag for it on app launch.
    dispatch(disableRateNativePopUpForCurrentSession());
    dispatch(savePersistedData(showNativeRatingsOnAppLaunch, true));
    return 'best';
  };

  return {
    userRating,
    setUserRating,
    userSelectedPoints,
    setSelectedProblem,
    userFeedback,
    setUserFeedback,
    loading,
    submitFeedback,
  };
};

export type Rating = ReturnType<typeof useAppRateAndFeedback>;
