import { useRef, useState } from 'react';
import { CONNECT_STATEMENT_BUCKET_ID } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { NEXT, PREV } from '@/flows/levels/events';
import { QUESTION_ID_ROUTE_MAP } from '@/flows/levels/routing';
import { useWhenInFront } from '@/kit/hooks';
import { isIOS } from '@/platform/device';
import { shouldShowGivenPostSignUpQuestion } from '@/services/actions/levelsConditions';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postTaxProfileQuestion } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { getCurrentAppYearPostSignUpQuestionsTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';
import type { OnboardingQuestionFlowValue } from './types';
import { QUESTIONS, useQuestionFlow } from './useQuestionFlow';

const { INTENT, WORK_TYPE } = TAX_PROFILE_QUESTIONS;
const { GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN } = CONNECT_STATEMENT_BUCKET_ID;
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

  const asksForIntent = !isIOS || BUCKETS_WITH_INTENT.includes(bucket);
  const currentQuestionId = stored === INTENT && !asksForIntent ? WORK_TYPE : stored;
  const open = QUESTIONS.filter(
    (id) =>
      (id !== INTENT || asksForIntent) && shouldShowGivenPostSignUpQuestion(id, preSignUpAnswers),
  );
  const latestQuestion = useRef(currentQuestionId);
  latestQuestion.current = currentQuestionId;
  const questions = open.length > 0 ? open : [currentQuestionId];
  const first = questions.includes(currentQuestionId) ? currentQuestionId : questions[0];
  const flow = useQuestionFlow({ currentQuestionId, storedAnswers, questions });

  return {
    ...flow,
    getCommonNextQuestion: async (questionId, answer, leave) => {
      const extraParams = { question_id: questionId, answer };
      setShowLoader(true);
      try {
        const years = [APP_PREV_YEAR, APP_CURR_YEAR];
        await postTaxProfileQuestion({ question_id: questionId, years, answer });
      } catch (error) {
        if (latestQuestion.current === questionId) setShowError(true);
        else notifyError('Your answer could not be saved. Please try again.');
        logDebugEvent({ short_desc: 'PostSignUpQuestionSaveError', extraParams });
        captureSentryException(error, 'PostSignUpQuestionSaveError', extraParams);
        return;
      }
      logDebugEvent({ short_desc: 'PostSignUpQuestionSaveSucess', extraParams });
      dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));
      whenInFront(() => {
        // Who has gone back a question meanwhile is not led on.
        if (latestQuestion.current !== questionId) return;
        leave();
        setTimeout(() => send(NEXT), 0);
      });
    },
    getCommonPreviousQuestion: (questionId, answer) => {
      dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));
      send(PREV);
    },
    showLoader,
    showError,
    hideError: () => {
      setShowError(false);
      setShowLoader(false);
    },
    hideLoader: () => setShowLoader(false),
    isPostSignUp: true,
    initialRouteNameForStack: QUESTION_ID_ROUTE_MAP[first],
  };
};
