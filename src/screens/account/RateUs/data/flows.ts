import { type LookupTable, lookupTable } from '@/constants/lookupTable';

export const RATING_QUESTIONS = {
  QUESTION_1: 'How would you rate your experience with Velmor?',
} as const;

const SORRY = 'We are sorry about that, help us to find the problem?';

/** What follows the question, by the number of stars. */
export const SUB_TEXTS: Readonly<Record<number, string>> = {
  1: SORRY,
  2: SORRY,
  3: SORRY,
  4: 'How can Velmor do more for you?',
  5: 'Wow! We are so glad to see that you are enjoying Velmor 😊.',
};

/** An issue travels to the backend as its text. */
export const RATING_ISSUES = {
  INCORRECT_DEDUCTIONS: 'Incorrect deductions',
  INCORRECT_DEPOSITS: 'Incorrect deposits',
  CALCULATION_WRONG: 'Calculations looks wrong',
  CPA_RESPONSE: 'CPA response',
  CONFUSING: 'Confusing',
  DIFFICULT_TO_USE: 'Difficult to use',
  TIPS_NOT_USEFUL: 'Tips not useful',
  PRICE: 'Price',
  OTHERS: 'Others',
} as const;

const I = RATING_ISSUES;

/** What people read in its place. */
export const LABELS: LookupTable<string> = lookupTable({
  [I.CALCULATION_WRONG]: 'Calculations look wrong',
});

const COMMON_END = [I.DIFFICULT_TO_USE, I.TIPS_NOT_USEFUL, I.OTHERS];
const FIGURES = [I.INCORRECT_DEDUCTIONS, I.CONFUSING, I.CALCULATION_WRONG, I.PRICE, ...COMMON_END];
const WHOLE_APP = [
  ...[I.INCORRECT_DEDUCTIONS, I.CONFUSING, I.CALCULATION_WRONG, I.PRICE, I.CPA_RESPONSE],
  ...COMMON_END,
];

const asking = (options: readonly string[]) => ({
  mainQuestion: RATING_QUESTIONS.QUESTION_1,
  options,
});

/** What is asked, and what may have gone wrong, by what the person did before rating the app. */
export const ScreenData = lookupTable({
  SUMMARY: asking(FIGURES),
  TAX_FILING: asking(WHOLE_APP),
  QTC: asking(FIGURES),
  EXPORT_DATA: asking(FIGURES),
  EXPENSE_POSSIBLE_COMPLETE: asking([
    ...[I.INCORRECT_DEDUCTIONS, I.CONFUSING, I.PRICE, I.CPA_RESPONSE],
    ...COMMON_END,
  ]),
  INCOME_POSSIBLE_COMPLETE: asking([I.INCORRECT_DEPOSITS, I.CONFUSING, I.PRICE, ...COMMON_END]),
  PROFILE: asking(WHOLE_APP),
  ACTION_CARD: asking(WHOLE_APP),
  LINK_LATER_PROFILE: asking(WHOLE_APP),
});

export type RatingsFlow = keyof typeof ScreenData;

const WITHOUT_SKIP: readonly RatingsFlow[] = ['PROFILE', 'ACTION_CARD'];
export const hasSkip = (flow: RatingsFlow) => !WITHOUT_SKIP.includes(flow);
