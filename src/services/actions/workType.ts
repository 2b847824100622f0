import { DEPRECATED_USER_WORK_TYPE } from '@/constants/buckets';
import {
  INCOME_SOURCES_ANSWER,
  TAX_PROFILE_QUESTIONS,
  WORK_TYPE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/shell/taxProfile';
import { getState } from '@/store/storeRef';

const { SELF_EMPLOYED, SALARIED_EMPLOYED } = WORK_TYPE_ANSWER;

/** Older versions of the app stored a single text. */
const LISTS_OF_OLDER_ANSWERS = new Map<unknown, string[]>([
  [DEPRECATED_USER_WORK_TYPE.FREELANCE_ONLY, [SELF_EMPLOYED]],
  ['Yes', [SELF_EMPLOYED]],
  [DEPRECATED_USER_WORK_TYPE.W2_ONLY, [SALARIED_EMPLOYED]],
  ['No', [SALARIED_EMPLOYED]],
  [DEPRECATED_USER_WORK_TYPE.BOTH, [SELF_EMPLOYED, SALARIED_EMPLOYED]],
]);

export const prepareWorkTypeAnswer = (answer: unknown): string[] =>
  Array.isArray(answer) ? answer : (LISTS_OF_OLDER_ANSWERS.get(answer) ?? []);

/** The questions before the sign-up do not ask for income sources. */
export const hasOnlyW2Income = (isFromPreSignUp = false): boolean => {
  const state = getState();
  const answerTo = (questionId: number) =>
    isFromPreSignUp === true
      ? state.preSignUpQuestions[questionId]?.answer
      : getCurrentAppYearTaxProfileQuestionDetails(state, questionId)?.answer;
  const workTypes = prepareWorkTypeAnswer(answerTo(TAX_PROFILE_QUESTIONS.WORK_TYPE));
  const sources = isFromPreSignUp === true ? [] : answerTo(TAX_PROFILE_QUESTIONS.INCOME_SOURCES);
  return (
    workTypes.length === 1 &&
    workTypes[0] === SALARIED_EMPLOYED &&
    !(sources ?? []).includes(INCOME_SOURCES_ANSWER.FREELANCING)
  );
};
