/*
 * Carries answers given before there was an account into the tax profile, with a stored copy for
 * each user in case the post fails. The sign-up keeps the copy, posts, and forgets it on success;
 * after a failure it remains for postUnsentAnswers at a later sign-in. The first function rethrows
 * so that the sign-in fails, while the second only logs a failed request and lets the person in.
 */
import type { UserAuthenticationFlow } from '@/constants/buckets';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { getPreLoginOnboardingQuestionLevel } from '@/flows/questions/preLoginQuestions';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { logDebugEvent } from '@/services/analytics/events';
import type { ApiError } from '@/services/api/http';
import { getTaxProfile, postTaxProfileBulkQuestion } from '@/services/api/taxEngine';
import {
  forgetUnsentAnswers,
  keepUnsentAnswers,
  readUnsentAnswers,
  type UnsentAnswer,
} from '@/services/storage/unsentAnswers';
import type { PreSignUpQuestionsState } from '@/store/slices/preSignUpQuestions';

/**
 * One request covers both years, so each answer applies to the two of them.
 */
const years = [APP_PREV_YEAR, APP_CURR_YEAR];

/**
 * False and 0 count as answers.
 */
const isEmptyAnswer = (answer: unknown) =>
  answer === null ||
  answer === undefined ||
  answer === '' ||
  (Array.isArray(answer) && answer.length === 0);

/**
 * Keeps the order of questionIds and leaves out what has no answer: with the ids 23 and 21 and an
 * answer to 23 alone, one entry comes out.
 */
const answersToPost = (
  questionIds: readonly number[],
  answers: PreSignUpQuestionsState,
): UnsentAnswer[] =>
  questionIds.flatMap((questionId) => {
    const stored = answers[questionId];
    if (isEmptyAnswer(stored?.answer)) {
      const extraParams = { _answer: stored?.answer, questionId };
      logDebugEvent({ short_desc: 'PreSignUpQuestionEmptyAnswer', extraParams });
      return [];
    }
    // The work type is posted in another form than it is stored: a 'Yes' to question 21 goes out
    // as a list with 'Self employed'.
    const answer =
      questionId === TAX_PROFILE_QUESTIONS.WORK_TYPE
        ? prepareWorkTypeAnswer(stored?.answer)
        : stored?.answer;
    return [{ question_id: questionId, answer }];
  });

/** Moves what was answered before the sign-up into the tax profile; rejects when it is not accepted. */
export const postPreSignUpAnswers = async (
  preSignupBucketId: number,
  answers: PreSignUpQuestionsState,
  userAuthenticatedFrom: UserAuthenticationFlow,
  userId: number,
) => {
  const questions_data = answersToPost(
    getPreLoginOnboardingQuestionLevel(preSignupBucketId),
    answers,
  );
  if (questions_data.length === 0) {
    const short_desc = 'TaxProfileNoQuestionToPost';
    logDebugEvent({ short_desc, extraParams: { userAuthenticatedFrom } });
    return;
  }
  // Kept before the post, so the answers outlast a failed request or an app that is closed
  // meanwhile.
  await keepUnsentAnswers(userId, questions_data);
  try {
    const { data } = await postTaxProfileBulkQuestion({ years, questions_data });
    const extraParams = { userAuthenticatedFrom, response: JSON.stringify(data) };
    logDebugEvent({ short_desc: 'TaxProfileBulkQuestionSuccess', extraParams });
    await forgetUnsentAnswers(userId);
  } catch (failure) {
    const error = getNonSensitiveErrStringForLogging(failure);
    const extraParams = { userAuthenticatedFrom, error };
    logDebugEvent({ short_desc: 'BulkPostingOnboardingAnswersError', extraParams });
    throw failure;
  }
};

/** Of what an earlier sign-in could not save, whatever the person has not answered since. */
export const postUnsentAnswers = async (userId: number) => {
  const unsent = await readUnsentAnswers(userId);
  if (unsent.length === 0) return;
  try {
    const { data } = await getTaxProfile({ years });
    // A year that is absent from the reply counts as having no answers, and an answer in either
    // year marks the question as answered.
    const given: UnsentAnswer[] = years.flatMap((year) => data[year] ?? []);
    const answered = new Set(
      given.filter(({ answer }) => !isEmptyAnswer(answer)).map(({ question_id }) => question_id),
    );
    // The profile wins over the copy: with 21 and 23 kept and 23 answered there, only 21 is
    // posted.
    const questions_data = unsent.filter(({ question_id }) => !answered.has(question_id));
    if (questions_data.length > 0) await postTaxProfileBulkQuestion({ years, questions_data });
    // Also reached when nothing had to be posted, because the profile then answers every kept
    // question.
    await forgetUnsentAnswers(userId);
  } catch (failure) {
    // After a failure other than a 400, such as a 500 or a lost connection, the copy stays for the
    // next sign-in.
    const error = getNonSensitiveErrStringForLogging(failure);
    logDebugEvent({ short_desc: 'PostingUnsentAnswersError', extraParams: { error } });
    // Refused once, they would be refused for ever.
    if ((failure as ApiError).response?.status === 400) await forgetUnsentAnswers(userId);
  }
};
