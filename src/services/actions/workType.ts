/*
 * Answers whether somebody works freelance or on a salary, from a given answer or from the stored
 * ones. Each question first turns the answer into a list of work types, whatever form it was
 * stored in, and then searches that list. Stored answers come from the pre-sign-up questions or
 * from the tax profile of the current app year, as the caller's flag decides.
 */
import { DEPRECATED_USER_WORK_TYPE } from '@/constants/buckets';
import { listOf } from '@/constants/helpers/answers';
import {
  INCOME_SOURCES_ANSWER,
  TAX_PROFILE_QUESTIONS,
  WORK_TYPE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';

const { SELF_EMPLOYED, SALARIED_EMPLOYED, BUSINESS_OWNER } = WORK_TYPE_ANSWER;

/** Older versions of the app stored a single text. */
const LISTS_OF_OLDER_ANSWERS = new Map<unknown, string[]>([
  [DEPRECATED_USER_WORK_TYPE.FREELANCE_ONLY, [SELF_EMPLOYED]],
  ['Yes', [SELF_EMPLOYED]],
  [DEPRECATED_USER_WORK_TYPE.W2_ONLY, [SALARIED_EMPLOYED]],
  ['No', [SALARIED_EMPLOYED]],
  [DEPRECATED_USER_WORK_TYPE.BOTH, [SELF_EMPLOYED, SALARIED_EMPLOYED]],
]);

/**
 * A list is returned as it is, a known older text becomes a list, so 'Yes' gives [SELF_EMPLOYED],
 * and anything else gives an empty list.
 */
export const prepareWorkTypeAnswer = (answer: unknown): string[] =>
  Array.isArray(answer) ? answer : (LISTS_OF_OLDER_ANSWERS.get(answer) ?? []);

/**
 * Reads the store at the moment of the call, so a component using these helpers is not redrawn by
 * them when an answer changes.
 */
const answerTo = (questionId: number, isFromPreSignUp: boolean) => {
  const state = getState();
  return isFromPreSignUp === true
    ? state.preSignUpQuestions[questionId]?.answer
    : getCurrentAppYearTaxProfileQuestionDetails(state, questionId)?.answer;
};

/** Without a given answer the stored one counts. */
const workTypesOf = (workType: unknown, isFromPreSignUp: boolean) =>
  prepareWorkTypeAnswer(workType || answerTo(TAX_PROFILE_QUESTIONS.WORK_TYPE, isFromPreSignUp));

/**
 * Business owners count as well. An empty text or null falls back to the stored answer, but an
 * empty list counts as given and yields false.
 */
export const isFreelancer = (workType?: unknown, isFromPreSignUp = false): boolean =>
  workTypesOf(workType, isFromPreSignUp).some(
    (type) => type === SELF_EMPLOYED || type === BUSINESS_OWNER,
  );

export const isW2Worker = (workType?: unknown, isFromPreSignUp = false): boolean =>
  workTypesOf(workType, isFromPreSignUp).includes(SALARIED_EMPLOYED);

/** The questions before the sign-up do not ask for income sources. */
const incomeSources = (isFromPreSignUp: boolean): readonly string[] =>
  isFromPreSignUp ? [] : listOf(answerTo(TAX_PROFILE_QUESTIONS.INCOME_SOURCES, false));

/**
 * Either answer is enough: W-2 income among the sources, or salaried work as a work type.
 */
export const hasW2Income = (isFromPreSignUp = false): boolean =>
  incomeSources(isFromPreSignUp).includes(INCOME_SOURCES_ANSWER.W2_INCOME) ||
  isW2Worker(undefined, isFromPreSignUp);

/**
 * Salaried work must be the single work type, so [SALARIED_EMPLOYED, SELF_EMPLOYED] and an empty
 * list both give false. Freelancing among the income sources rules it out too.
 */
export const hasOnlyW2Income = (isFromPreSignUp = false): boolean => {
  const workTypes = workTypesOf(undefined, isFromPreSignUp);
  return (
    workTypes.length === 1 &&
    workTypes[0] === SALARIED_EMPLOYED &&
    !incomeSources(isFromPreSignUp).includes(INCOME_SOURCES_ANSWER.FREELANCING)
  );
};
