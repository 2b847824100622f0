/*
 * Posts the answers given before the sign-up to the tax profile. The bucket decides which
 * questions count, answersToPost drops the empty ones and shapes the rest, and a single request
 * carries them for two years. Each outcome is logged together with the flow the user came from.
 */
import type { UserAuthenticationFlow } from '@/constants/buckets';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/shared';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { getPreLoginOnboardingQuestionLevel } from '@/flows/questions/preLoginQuestions';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { logDebugEvent } from '@/services/analytics/events';
import { postTaxProfileBulkQuestion } from '@/services/api/taxEngine';
import type { PreSignUpQuestionsState } from '@/store/slices/user/preSignUpQuestions';

/**
 * Only these count as empty: 0 and false are real answers and get posted.
 */
const isEmptyAnswer = (answer: unknown) =>
  answer === null ||
  answer === undefined ||
  answer === '' ||
  (Array.isArray(answer) && answer.length === 0);

const answersToPost = (questionIds: readonly number[], answers: PreSignUpQuestionsState) =>
  questionIds.flatMap((questionId) => {
    const stored = answers[questionId];
    if (isEmptyAnswer(stored?.answer)) {
      const extraParams = { _answer: stored?.answer, questionId };
      logDebugEvent({ short_desc: 'PreSignUpQuestionEmptyAnswer', extraParams });
      // An empty array makes flatMap leave the question out, so one missing answer does not hold
      // back the others.
      return [];
    }
    // The work type is sent as its prepared answer alone; other questions send the stored record
    // with all its fields.
    const answer =
      questionId === TAX_PROFILE_QUESTIONS.WORK_TYPE
        ? { answer: prepareWorkTypeAnswer(stored?.answer) }
        : stored;
    return [{ question_id: questionId, ...answer }];
  });

/** Moves what was answered before the sign-up into the tax profile; rejects when it is not accepted. */
export const postPreSignUpAnswers = async (
  preSignupBucketId: number,
  answers: PreSignUpQuestionsState,
  userAuthenticatedFrom: UserAuthenticationFlow,
) => {
  const questions_data = answersToPost(
    getPreLoginOnboardingQuestionLevel(preSignupBucketId),
    answers,
  );
  // Having nothing to post is no failure: the promise resolves without a request.
  if (questions_data.length === 0) {
    const short_desc = 'TaxProfileNoQuestionToPost';
    logDebugEvent({ short_desc, extraParams: { userAuthenticatedFrom } });
    return;
  }
  try {
    const years = [APP_PREV_YEAR, APP_CURR_YEAR];
    const { data } = await postTaxProfileBulkQuestion({ years, questions_data });
    const extraParams = { userAuthenticatedFrom, response: JSON.stringify(data) };
    logDebugEvent({ short_desc: 'TaxProfileBulkQuestionSuccess', extraParams });
  } catch (failure) {
    // The log gets only the reduced error text, while the caller gets the original failure.
    const error = getNonSensitiveErrStringForLogging(failure);
    const extraParams = { userAuthenticatedFrom, error };
    logDebugEvent({ short_desc: 'BulkPostingOnboardingAnswersError', extraParams });
    throw failure;
  }
};
