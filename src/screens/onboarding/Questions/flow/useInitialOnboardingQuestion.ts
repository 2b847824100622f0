/*
 * Supplies the question flow shown before the sign-up by adding the moves forward and back to the
 * shared flow state. Either move first puts the answer into the store and then sends the event to
 * the levels machine. Nothing is awaited, so there are no loader or error fields.
 */
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { NEXT, PREV } from '@/flows/levels/events';
import { savePreSignUpAnswerById } from '@/flows/questions/preSignUpAnswers';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { OnboardingQuestionFlowValue } from './types';
import { QUESTIONS, useQuestionFlow } from './useQuestionFlow';

/**
 * Leaves six of the seven questions, so the progress bar has six parts for the bucket that skips
 * the intent.
 */
const WITHOUT_INTENT = QUESTIONS.filter((id) => id !== TAX_PROFILE_QUESTIONS.INTENT);

/** Before the sign-up the answers stay on the device. */
export const useInitialOnboardingQuestion = (): OnboardingQuestionFlowValue => {
  const { send } = useLevelsSubscriber();
  const currentQuestionId = useSelector(
    (state) => state.initialOnboardingQuestions.currentQuestionId,
  );
  const storedAnswers = useSelector((state) => state.preSignUpQuestions);
  const bucket = useSelector((state) => state.bucketInfo.preSignupBucketId);
  const questions = bucket === PRE_SIGNUP_BUCKETS.K ? WITHOUT_INTENT : QUESTIONS;
  const flow = useQuestionFlow({ currentQuestionId, storedAnswers, questions });
  return {
    ...flow,
    getCommonNextQuestion: (questionId, answer, leave) => {
      leave();
      // The machine chooses the next question by the stored answers.
      dispatch(savePreSignUpAnswerById(questionId, answer));
      // NEXT goes out in a later task, once this handler has returned and the answer is
      // dispatched.
      setTimeout(() => send(NEXT), 0);
    },
    getCommonPreviousQuestion: (questionId, answer) => {
      dispatch(savePreSignUpAnswerById(questionId, answer));
      send(PREV);
    },
  };
};
