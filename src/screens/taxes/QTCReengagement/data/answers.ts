/*
 * Holds the answers of the short questionnaire and turns them into the figures of an estimate.
 * Each answer is kept under its question's id, starts blank in NO_ANSWERS and is replaced through
 * saveAnswer. toFigures then fills the gaps, so that its result has no missing field.
 */
import { getCurrencyAmount } from '@/constants/helpers/attribution';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { EstimateFigures } from '../flow';

export const DEDUCTION_KNOWN_ANSWER = {
  HELP_FIND_DEDUCTION: { text: 'Help me find my deductions', value: 'HELP_FIND_DEDUCTION' },
  CALCULATED_DEDUCTION: {
    text: 'I’ve already calculated my deductions',
    value: 'CALCULATED_DEDUCTION',
  },
} as const;

/** They never reach the tax profile. */
export type Answers = {
  [Q.FILING_STATUS]: string;
  [Q.EARNING_STATES]: readonly string[];
  [Q.FREELANCE_INCOME]: string | null;
  [Q.W2_INCOME]: string | null;
  [Q.DEDUCTION_KNOWN]: string;
  /**
   * Neither this nor W2_INCOME is among the steps of carouselData, so null here holds nobody up.
   */
  [Q.ESTIMATED_DEDUCTION]: string | null;
};

export const NO_ANSWERS: Answers = {
  [Q.FILING_STATUS]: '',
  [Q.EARNING_STATES]: [],
  [Q.FREELANCE_INCOME]: null,
  [Q.W2_INCOME]: null,
  [Q.DEDUCTION_KNOWN]: '',
  [Q.ESTIMATED_DEDUCTION]: null,
};

export type SlideProps = {
  allAnswers: Answers;
  saveAnswer: <Id extends keyof Answers>(questionId: Id, value: Answers[Id]) => void;
};

/** The steps, by the question that has to be answered in each. */
export const carouselData = [
  Q.FILING_STATUS,
  Q.EARNING_STATES,
  Q.FREELANCE_INCOME,
  Q.DEDUCTION_KNOWN,
] as const;
export type StepId = (typeof carouselData)[number];

/**
 * Whatever comes back falsy, NaN included, counts as 0, so the figures stay numbers.
 */
const toNumber = (amount: string | null) => getCurrencyAmount(amount) || 0;

/**
 * One state alone is passed on: ['Ohio', 'Texas'] gives 'Ohio', and [] gives ''.
 */
export const toFigures = (answers: Answers): Required<EstimateFigures> => ({
  filing_status: answers[Q.FILING_STATUS],
  state: answers[Q.EARNING_STATES][0] ?? '',
  freelance_income: toNumber(answers[Q.FREELANCE_INCOME]),
  w2_income: toNumber(answers[Q.W2_INCOME]),
  annual_expenses: toNumber(answers[Q.ESTIMATED_DEDUCTION]),
});
