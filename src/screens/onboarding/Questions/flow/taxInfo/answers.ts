/*
 * Builds the list of tax questions and their starting answers, decides whether a question is
 * answered, and saves answers. A save goes to the backend first and to the store after it. The
 * filing answer and its extension belong to the previous year, while the other questions are saved
 * for both years. Saves queue up per question in a map that outlives the screen.
 */
import { listOf } from '@/constants/helpers/answers';
import { createTurns } from '@/constants/helpers/turns';
import {
  FILING_STATUS_ANSWER,
  INCOME_SOURCES_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
  WORK_TYPE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import {
  shouldShowExtensionBottomSheet,
  shouldShowPreviousYearTaxQuestion,
} from '@/services/actions/levelsConditions';
import { setCurrentYear } from '@/services/actions/session';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { amplitudeSetUserProperty } from '@/services/analytics/sinks';
import { postTaxProfileBulkQuestion, postTaxProfileQuestion } from '@/services/api/taxEngine';
import type { RootState } from '@/store/rootState';
import {
  getCurrentAppYearTaxProfileDetails,
  getFiledTaxExtensionAnswerForPrevYear,
  getFiledTaxesAnswerForPrevYear,
} from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import {
  saveTaxProfileQuestionByIdForBothYears,
  setTaxProfileBatchAnswerToStore,
} from '@/taxProfile/backendActions';

/** Answers by question id, as they stand on the pages. */
export type LocalAnswers = Readonly<Record<number, { readonly answer?: unknown } | undefined>>;

/**
 * Gives six ids, or five when the previous year's question is not due. The extension has no entry
 * because it is asked on the page of FILED_TAXES.
 */
export const getCarouselData = (): number[] => [
  Q.MEANWHILE_INTRO_SCREEN,
  Q.FREELANCE_TIME,
  Q.SEPARATE_OFFICE,
  Q.FILING_STATUS,
  ...(shouldShowPreviousYearTaxQuestion() ? [Q.FILED_TAXES] : []),
  Q.INCOME_SOURCES,
];

/**
 * Derives a first selection from the work type. Salaried plus business owner gives W2_INCOME and
 * FREELANCING; self-employed plus business owner gives FREELANCING just once.
 */
const incomeSourcesOf = (workType: unknown): string[] => {
  const types = prepareWorkTypeAnswer(workType);
  const { SALARIED_EMPLOYED, SELF_EMPLOYED, BUSINESS_OWNER } = WORK_TYPE_ANSWER;
  const isFreelancer = types.includes(SELF_EMPLOYED) || types.includes(BUSINESS_OWNER);
  return [
    ...(types.includes(SALARIED_EMPLOYED) ? [INCOME_SOURCES_ANSWER.W2_INCOME] : []),
    ...(isFreelancer ? [INCOME_SOURCES_ANSWER.FREELANCING] : []),
  ];
};

/** What the pages start from. The year that is filed or not is always the previous one. */
export const getTaxInfoAnswers = (state: RootState): LocalAnswers => {
  const details = getCurrentAppYearTaxProfileDetails(state);
  // An empty stored list counts as no answer, so the sources derived from the work type take its
  // place.
  const sources = listOf(details[Q.INCOME_SOURCES]?.answer);
  // The three entries after the spread must stay there, since they replace what the current year's
  // details hold for the same questions.
  return {
    ...details,
    [Q.FILED_TAXES]: { answer: getFiledTaxesAnswerForPrevYear(state, null) },
    [Q.FILED_TAX_EXTENSION]: { answer: getFiledTaxExtensionAnswerForPrevYear(state) },
    [Q.INCOME_SOURCES]: {
      answer: sources.length ? sources : incomeSourcesOf(details[Q.WORK_TYPE]?.answer),
    },
  };
};

/**
 * False and 0 are answers here. This matters for FILED_TAXES, where "Not filed" is stored as
 * false.
 */
export const isEmptyAnswer = (answer: unknown): boolean =>
  answer === undefined ||
  answer === null ||
  answer === '' ||
  (Array.isArray(answer) && answer.length === 0);

export const isAnswered = (questionId: number, answers: LocalAnswers): boolean => {
  if (questionId === Q.MEANWHILE_INTRO_SCREEN) return true;
  const answer = answers[questionId]?.answer;
  // Not having filed is a complete answer only together with the extension, when that is asked. An
  // undefined or null answer skips this branch and fails the check for emptiness below.
  if (questionId === Q.FILED_TAXES && answer === false && shouldShowExtensionBottomSheet()) {
    return !isEmptyAnswer(answers[Q.FILED_TAX_EXTENSION]?.answer);
  }
  return !isEmptyAnswer(answer);
};

export const isMarriedFilingJointly = (answers: LocalAnswers): boolean =>
  answers[Q.FILING_STATUS]?.answer === FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY;

/**
 * If the post rejects, neither dispatch runs and the error reaches the caller, leaving the store
 * and the selected year as they were.
 */
const saveFiledTaxes = async (answer: unknown, extension: unknown) => {
  // The cast widens the id's type to number, so that the extension's id can be pushed into the
  // same array.
  const answers = [{ question_id: Q.FILED_TAXES as number, answer }];
  if (!answer && shouldShowExtensionBottomSheet()) {
    answers.push({ question_id: Q.FILED_TAX_EXTENSION, answer: extension });
  }
  await postTaxProfileBulkQuestion({ questions_data: answers, years: [APP_PREV_YEAR] });
  dispatch(setTaxProfileBatchAnswerToStore(answers, APP_PREV_YEAR));
  // A filed return selects the current year, an unfiled one the previous year, which still has to
  // be dealt with.
  dispatch(setCurrentYear(answer ? APP_CURR_YEAR : APP_PREV_YEAR));
};

/**
 * Follows the same order as above, the post before the store, but leaves the selected year alone.
 */
const saveForBothYears = async (questionId: number, answer: unknown) => {
  const years = [APP_PREV_YEAR, APP_CURR_YEAR];
  await postTaxProfileQuestion({ question_id: questionId, years, answer });
  dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));
};

/**
 * Kept at module level so that a save still running when the screen unmounts is followed by later
 * ones for that question. Different questions have separate queues and do not wait for each other.
 */
const turnsOfQuestions = new Map<number, ReturnType<typeof createTurns>>();

/**
 * The store and the selected year follow only what the backend has accepted. Who goes back meanwhile
 * may answer anew: the same question's answers are saved one after the other, so that the last holds.
 */
export const saveAnswerToStoreAndBackend = (questionId: number, answers: LocalAnswers) => {
  const turns = turnsOfQuestions.get(questionId) ?? createTurns();
  turnsOfQuestions.set(questionId, turns);
  // Taken from the answers passed in, so a save that waits its turn sends what stood on the pages
  // when it was requested.
  const answer = answers[questionId]?.answer;
  return turns.inTurn(() =>
    questionId === Q.FILED_TAXES
      ? saveFiledTaxes(answer, answers[Q.FILED_TAX_EXTENSION]?.answer)
      : saveForBothYears(questionId, answer),
  );
};

/**
 * Questions without an entry, such as FILED_TAXES, set no user property.
 */
const USER_PROPERTIES: Readonly<Record<number, string | undefined>> = {
  [Q.FREELANCE_TIME]: 'FreelanceTime',
  [Q.SEPARATE_OFFICE]: 'SeparateOffice',
  [Q.FILING_STATUS]: 'FilingStatus',
  [Q.INCOME_SOURCES]: 'IncomeSources',
};

export const taxInfoQuestionsOnNextEvents = (confirmed: {
  questionId: number;
  answer: unknown;
}) => {
  const property = USER_PROPERTIES[confirmed.questionId];
  if (property) amplitudeSetUserProperty(property, confirmed.answer);
};
