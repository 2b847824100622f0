/*
 * Supplies the question flow shown after the sign-up, where moving on waits for the answer to be
 * saved. The platform, the bucket and the earlier answers decide which questions are asked, and
 * that list feeds the shared flow state. Next takes a step, saves, and sends NEXT only while its
 * step is still the latest. Going back takes a step as well, which outdates a save in flight.
 */
import { useState } from 'react';
import { CONNECT_STATEMENT_BUCKET_ID } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { NEXT, PREV } from '@/flows/levels/events';
import { QUESTION_ID_ROUTE_MAP } from '@/flows/levels/routing';
import { useWhenInFront } from '@/kit/hooks';
import { isIOS } from '@/platform/device';
import { shouldShowGivenPostSignUpQuestion } from '@/services/actions/levelsConditions';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import { getCurrentAppYearPostSignUpQuestionsTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';
import { saveAnswerToStoreAndBackend } from './taxInfo/answers';
import type { OnboardingQuestionFlowValue } from './types';
import { QUESTIONS, useQuestionFlow } from './useQuestionFlow';
import { useSteps } from './useSteps';

const { INTENT, WORK_TYPE } = TAX_PROFILE_QUESTIONS;
const { GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN } = CONNECT_STATEMENT_BUCKET_ID;
/**
 * Typed as unknown so that `includes` accepts the bucket from the store whatever its type.
 */
const BUCKETS_WITH_INTENT: readonly unknown[] = [GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN];

/** After the sign-up every answer goes to the tax profile before the next question comes. */
export const usePostSignUpQuestions = (): OnboardingQuestionFlowValue => {
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const stored = useSelector((state) => state.initialOnboardingQuestions.currentQuestionId);
  const bucket = useSelector((state) => state.bucketInfo.connectStatementBucketId);
  const preSignUpAnswers = useSelector((state) => state.preSignUpQuestions);
  const storedAnswers = useSelector(getCurrentAppYearPostSignUpQuestionsTaxProfileDetails);
  const [showLoader, setShowLoader] = useState(false);
  const [showError, setShowError] = useState(false);

  // Outside iOS the intent is asked in every bucket, on iOS only in the two listed.
  const asksForIntent = !isIOS || BUCKETS_WITH_INTENT.includes(bucket);
  // The store may still name the intent when it is not asked; the entry after it in QUESTIONS then
  // stands in.
  const currentQuestionId = stored === INTENT && !asksForIntent ? WORK_TYPE : stored;
  const open = QUESTIONS.filter(
    (id) =>
      (id !== INTENT || asksForIntent) && shouldShowGivenPostSignUpQuestion(id, preSignUpAnswers),
  );
  // If no question passes the filter, the current one remains, so the list is never empty and
  // `questions[0]` exists.
  const questions = open.length > 0 ? open : [currentQuestionId];
  // Decides only the route the stack starts on. With questions [WFH, MEALS] and TRAVEL as current,
  // it starts on WFH, while the current id stays TRAVEL.
  const first = questions.includes(currentQuestionId) ? currentQuestionId : questions[0];
  const flow = useQuestionFlow({ currentQuestionId, storedAnswers, questions });
  const takeStep = useSteps();

  return {
    ...flow,
    getCommonNextQuestion: async (questionId, answer, leave) => {
      const extraParams = { question_id: questionId, answer };
      // Taken before the save starts: if Next is step 1 and the user then goes back, that is step
      // 2, and the check below turns false.
      const isLastStep = takeStep();
      setShowLoader(true);
      try {
        await saveAnswerToStoreAndBackend(questionId, { [questionId]: { answer } });
      } catch (error) {
        // The loader stays on under the error until hideError clears both flags.
        if (isLastStep()) setShowError(true);
        else notifyError('Your answer could not be saved. Please try again.');
        logDebugEvent({ short_desc: 'PostSignUpQuestionSaveError', extraParams });
        captureSentryException(error, 'PostSignUpQuestionSaveError', extraParams);
        return;
      }
      logDebugEvent({ short_desc: 'PostSignUpQuestionSaveSucess', extraParams });
      whenInFront(() => {
        // Who has gone back a question meanwhile is not led on.
        if (!isLastStep()) return;
        leave();
        setTimeout(() => send(NEXT), 0);
      });
    },
    getCommonPreviousQuestion: (questionId, answer) => {
      takeStep();
      // Not awaited, so the way back does not depend on how the save ends.
      dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));
      send(PREV);
    },
    showLoader,
    showError,
    hideError: () => {
      setShowError(false);
      setShowLoader(false);
    },
    // A successful save does not switch the loader off by itself; whoever shows the flow has to
    // call this.
    hideLoader: () => setShowLoader(false),
    isPostSignUp: true,
    initialRouteNameForStack: QUESTION_ID_ROUTE_MAP[first],
  };
};
