/*
 * Holds one rating while it is being made and sends it. The stars, issues and words are local
 * state until submit logs them, stores the stars and the date, and calls the service. Its result
 * tells the caller how to go on: 'failed', 'sent' or 'best'.
 */
import { useState } from 'react';
import { useToast } from '@/common/ToastBar';
import { logInfoEvent } from '@/services/analytics/events';
import { sumbitUserRatingAndFeedback } from '@/services/api/device';
import { notifyError } from '@/services/notices';
import { disableRateNativePopUpForCurrentSession } from '@/store/slices/shell/app';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/shell/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import type { RatingsFlow } from '../data/flows';

const { lastRatingDatePath, selectedRatingStar, showNativeRatingsOnAppLaunch } =
  PERSIST_REDUX_PATHS;

const BEST = 5;
/**
 * Three stars still get the apology; four get the thanks. Five never reach this, as submit returns
 * before.
 */
const thanksFor = (stars: number) =>
  stars < 4 ? 'We hear you. Will look into this.' : 'Thanks for your feedback!';

/** Stars, issues and words of one rating. Those out of sight after a change of stars are sent too. */
export const useRating = (flow: RatingsFlow) => {
  const { showToast } = useToast();
  // The function form reads the store once, on the first render. Later changes of the stored
  // rating or of flow do not touch the stars on show.
  const [stars, setStars] = useState(() =>
    flow === 'PROFILE' ? getState().persistedUserData[selectedRatingStar] : 0,
  );
  const [issues, setIssues] = useState<readonly string[]>([]);
  const [feedback, setFeedback] = useState('');
  const [isSending, setIsSending] = useState(false);

  // Works on the latest list, so quick taps in a row do not overwrite each other. New issues go to
  // the end, which makes the order of taps the order that is sent.
  const toggleIssue = (issue: string) =>
    setIssues((chosen) =>
      chosen.includes(issue) ? chosen.filter((other) => other !== issue) : [...chosen, issue],
    );

  /** Resolves to whether the rating has arrived, and whether it was the best one. */
  const submit = async () => {
    const predefined_feedback = issues.join(', ');
    setIsSending(true);
    logInfoEvent({
      short_desc: 'RatingsSubmitFeedback',
      extraParams: { rating: stars, issue_category: predefined_feedback, feedback, flow },
    });
    dispatch(savePersistedData(selectedRatingStar, stars));
    // A rating that fails counts too: nobody is asked again at once.
    dispatch(savePersistedData(lastRatingDatePath, new Date().toISOString()));
    try {
      await sumbitUserRatingAndFeedback({ stars, predefined_feedback, custom_feedback: feedback });
    } catch {
      logInfoEvent({ short_desc: 'RatingsFailed' });
      notifyError('Your rating could not be sent. Please try again.');
      return 'failed';
    } finally {
      // Runs before the 'failed' return too, so a failed try does not leave the form in its
      // sending state.
      setIsSending(false);
    }
    if (stars < BEST) {
      showToast({ message: thanksFor(stars) });
      return 'sent';
    }
    // Only five stars get here, and no toast is shown for them; the caller learns of it through
    // 'best'.
    dispatch(disableRateNativePopUpForCurrentSession());
    dispatch(savePersistedData(showNativeRatingsOnAppLaunch, true));
    return 'best';
  };

  return { stars, setStars, issues, toggleIssue, feedback, setFeedback, isSending, submit };
};

export type Rating = ReturnType<typeof useRating>;
