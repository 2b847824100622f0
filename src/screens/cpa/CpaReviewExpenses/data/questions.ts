/** Shown to the user as they stand. */
export const FEEDBACK_ANSWER_TYPES = {
  YES: 'Yes',
  NO: 'No',
  SOMEWHAT: 'Somewhat',
  GOOD: 'Good',
  AVERAGE: 'Average',
  POOR: 'Poor',
} as const;

const { YES, NO, SOMEWHAT, GOOD, AVERAGE, POOR } = FEEDBACK_ANSWER_TYPES;

/** Also the place of each question. */
const QUESTION_ID = {
  BUSINESS_DEDUCTION_AMOUNT: 0,
  IRS_CATEGORY: 1,
  EXPENSE_CLASSIFICATION: 2,
} as const;
/**
 * Resolves to 0 | 1 | 2, so an answer cannot be filed under an id that no question has.
 */
export type QuestionId = (typeof QUESTION_ID)[keyof typeof QUESTION_ID];

/**
 * Order matters twice: a question's position must equal its id, and its best option must come
 * first. Moving "Good" behind "Average" would change who is offered help.
 */
export const EXPENSE_CLASSIFICATION_QUESTIONS = [
  {
    questionId: QUESTION_ID.BUSINESS_DEDUCTION_AMOUNT,
    questionTitle: 'Are you confident about your business deduction amount?',
    options: [YES, NO, SOMEWHAT],
  },
  {
    questionId: QUESTION_ID.IRS_CATEGORY,
    questionTitle: 'Were you able to assign appropriate IRS categories?',
    options: [YES, NO, SOMEWHAT],
  },
  {
    questionId: QUESTION_ID.EXPENSE_CLASSIFICATION,
    questionTitle: 'How was your experience with expense classification?',
    options: [GOOD, AVERAGE, POOR],
  },
] as const;

/**
 * Partial, because answers come in one by one. A question without an answer yields undefined,
 * which matches no option and so never counts as positive.
 */
export type Answers = Partial<Record<QuestionId, string>>;

/** The first option of each question is the best one. */
export const areAllPositive = (answers: Answers) =>
  EXPENSE_CLASSIFICATION_QUESTIONS.every(
    ({ questionId, options }) => answers[questionId] === options[0],
  );
