import { removeCommasFromAmount, removedDollarPrefixFromAmount } from '@/constants/helpers/money';
import type { MortgageRecord } from '@/contract/records/mortgages';

export const MORTGAGE_TYPE = { HOME: 'Home mortgage', OFFICE: 'Office mortgage' } as const;
export type MortgageTypeText = (typeof MORTGAGE_TYPE)[keyof typeof MORTGAGE_TYPE];

export const OPTION_ID = {
  TITLE: 'TITLE',
  TYPE: 'TYPE',
  AMOUNT: 'AMOUNT',
  START_DATE: 'START_DATE',
  YEARS: 'YEARS',
  MONTHS: 'MONTHS',
  is_mortgage_active: 'is_mortgage_active',
} as const;

export type MortgageFormAnswers = {
  TITLE: string;
  TYPE: MortgageTypeText;
  /** Whole dollars of interest. While it is typed, a point may stand at its end. */
  AMOUNT: string;
  /** "yyyy-MM-dd" */
  START_DATE: string;
  YEARS: string;
  /** Beyond the whole years. */
  MONTHS: string;
  is_mortgage_active: boolean;
};

export const NO_ANSWERS: MortgageFormAnswers = {
  TITLE: '',
  TYPE: MORTGAGE_TYPE.HOME,
  AMOUNT: '',
  START_DATE: '',
  YEARS: '',
  MONTHS: '',
  is_mortgage_active: true,
};

export const answersOf = (mortgage: MortgageRecord): MortgageFormAnswers => ({
  TITLE: mortgage.title,
  TYPE: MORTGAGE_TYPE[mortgage.mortgage_type],
  AMOUNT: String(mortgage.interest_amount),
  START_DATE: mortgage.start_date,
  YEARS: String(Math.floor(mortgage.loan_term / 12)),
  MONTHS: String(mortgage.loan_term % 12),
  is_mortgage_active: mortgage.is_mortgage_active,
});

// What is typed

const isWholeNumber = (text: string) => /^\d*$/.test(text) && Number.isSafeInteger(Number(text));

/**
 * What the field holds after typing: what was there, when the typed text is no amount. Cents are
 * dropped, and the point stays, or the cents would go on the dollars.
 */
export const typedAmount = (typed: string, before: string): string => {
  const text = removedDollarPrefixFromAmount(removeCommasFromAmount(typed));
  const [dollars, cents = ''] = text.split('.');
  if (!isWholeNumber(dollars) || !isWholeNumber(cents)) return before;
  return text.includes('.') ? `${Number(dollars)}.` : dollars;
};

export const typedYears = (typed: number | string, before: string): string =>
  isWholeNumber(String(typed)) ? String(Number(typed)) : before;

export const typedMonths = (typed: number | string, before: string): string =>
  String(Math.min(Number(typedYears(typed, before)), 11));

// What is sent

const valuesOf = (answers: MortgageFormAnswers) => ({
  interest_amount: Number(answers.AMOUNT),
  loan_term: Number(answers.YEARS) * 12 + Number(answers.MONTHS),
  start_date: answers.START_DATE,
});

export const newMortgageOf = (answers: MortgageFormAnswers, year: number) => ({
  title: answers.TITLE,
  ...valuesOf(answers),
  year,
});

/** What the bank has told stays as it came, to the cent. */
export const mortgageChangeOf = (mortgage: MortgageRecord, answers: MortgageFormAnswers) => {
  const { interest_amount, loan_term, start_date } = mortgage.from_plaid
    ? mortgage
    : valuesOf(answers);
  return {
    id: mortgage.id,
    from_plaid: mortgage.from_plaid,
    mortgae_type: answers.TYPE,
    is_mortgage_active: answers.is_mortgage_active,
    title: answers.TITLE,
    interest_amount,
    loan_term,
    start_date,
    year: mortgage.year,
  };
};

const { TITLE, AMOUNT, YEARS, MONTHS, START_DATE } = OPTION_ID;

/** `isFromBank`: only the title can be missing, the rest is locked. */
export const isComplete = (answers: MortgageFormAnswers, isFromBank = false): boolean =>
  (isFromBank ? [TITLE] : [TITLE, AMOUNT, YEARS, MONTHS, START_DATE]).every((id) => answers[id]);
