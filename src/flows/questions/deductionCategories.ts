import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';

const { WORK_TYPE, WFH, TRAVEL, MEALS, PERSONAL_DEDUCTIONS, PROFESSION } = TAX_PROFILE_QUESTIONS;
const COUNTED = [WORK_TYPE, WFH, TRAVEL, MEALS, PERSONAL_DEDUCTIONS, PROFESSION] as const;
type CountedQuestion = (typeof COUNTED)[number];

/** Answers by question id; any may be missing. */
export type AnswerMap = Readonly<Record<number, { readonly answer?: unknown } | undefined>>;

export type CategoriesOfQuestion = { questionID: number; categories: string[] };

// The table is large and not needed before somebody answers.
const tableOf = (questionId: CountedQuestion): Readonly<Record<string, readonly string[]>> => {
  const { ONBOARDING_ANSWER_CATEGORIES_MAP } =
    require('./answerCategories') as typeof import('./answerCategories');
  return ONBOARDING_ANSWER_CATEGORIES_MAP['Question ID'][questionId];
};

const listOf = (answer: unknown): unknown[] => {
  if (Array.isArray(answer)) return answer;
  return answer ? [answer] : [];
};

/** The keys of the table under which the answer to a question stands. */
const optionsOf = (questionId: number, answer: unknown): unknown[] => {
  if (questionId === WORK_TYPE) return prepareWorkTypeAnswer(answer);
  // Every profession opens up the same categories.
  if (questionId === PROFESSION) return listOf(answer).length > 0 ? ['Categories'] : [];
  return listOf(answer);
};

const categoriesOf = (questionID: CountedQuestion, answer: unknown): string[] => {
  const table = tableOf(questionID);
  const known = optionsOf(questionID, answer).filter(
    (option): option is string => typeof option === 'string' && Object.hasOwn(table, option),
  );
  return [...new Set(known.flatMap((option) => table[option]))];
};

/** What the answers open up. A category counts once for each question that brings it. */
export const categoriesByQuestion = (answers: AnswerMap): CategoriesOfQuestion[] =>
  COUNTED.map((questionID) => ({
    questionID,
    categories: categoriesOf(questionID, answers[questionID]?.answer),
  }));

export const calculateDeductionCategoryCountExperimentP = (answers: AnswerMap): number =>
  categoriesByQuestion(answers).reduce((count, { categories }) => count + categories.length, 0);
