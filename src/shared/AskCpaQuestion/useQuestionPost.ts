/*
 * Posts a question and keeps the state a form needs to show progress and failure. A question that
 * has arrived is also added to the store, so lists there needn't be fetched again to have it.
 */
import { useState } from 'react';
import { CPAQuestionStatus, type CPAQuestionType } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useWhenInFront } from '@/kit/hooks';
import { updateCpaQueries } from '@/services/actions/cpaQuestions';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import { submitQuestion } from '@/services/submissions/kinds';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { dispatch, getState } from '@/store/storeRef';

/** Sends a question to the CPA team; `post` is false when that failed. */
export const useQuestionPost = (type: CPAQuestionType) => {
  // Reads the app year when the function is called, not when the hook is set up.
  const submission = useSubmission(() => submitQuestion(getState().appYear));
  const whenInFront = useWhenInFront();
  const [isPosting, setIsPosting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const post = async (text: string) => {
    const query = text.trim();
    logClickEvent({
      short_desc: 'ask_cpa_general',
      text: 'Submit',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { query },
      platformsInfo: { uxcam: true },
    });
    // Taken before the request, so it tells when the user submitted and not when the reply came.
    const created_at = new Date().toISOString();
    setIsPosting(true);
    try {
      await submission.send({ query: text, app_year: getState().appYear, type });
      // Reached only after the send has succeeded. The entry is put together here rather than
      // taken from a reply, hence its id of null.
      const status = CPAQuestionStatus.AWAITING_RESPONSE;
      dispatch(
        updateCpaQueries({
          id: null,
          txn_ids: [],
          query,
          type,
          status,
          created_at,
          is_reopened: false,
        }),
      );
      return true;
    } catch (error) {
      captureSentryException(error, 'faultOnAskCPA');
      whenInFront(
        () => setHasFailed(true),
        () => notifyError(submission.explain('Your question could not be sent. Please try again.')),
      );
      return false;
    } finally {
      // Runs after both returns above, so the form is unlocked whichever way the post ends.
      setIsPosting(false);
    }
  };
  return { isPosting, hasFailed, post, forgetFailure: () => setHasFailed(false) };
};
