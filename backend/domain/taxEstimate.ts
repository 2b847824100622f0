import { cents } from './transactions';
import type { User } from './types';

const FILING_STATUS = 5;
const HOME_ADDRESS = 3;

/** Upper ends for somebody single, and the rate up to there. */
const FEDERAL_BRACKETS = [
  [11_925, 0.1],
  [48_475, 0.12],
  [103_350, 0.22],
  [197_300, 0.24],
  [250_525, 0.32],
  [626_350, 0.35],
  [Number.POSITIVE_INFINITY, 0.37],
] as const;

const SELF_EMPLOYMENT_SHARE = 0.9235;
const SELF_EMPLOYMENT_RATE = 0.153;
/** One rate stands for the tables of all states that have an income tax. */
const STATE_RATE = 0.05;
const WITHOUT_INCOME_TAX = [
  'Alaska',
  'Florida',
  'Nevada',
  'New Hampshire',
  'South Dakota',
  'Tennessee',
  'Texas',
  'Washington',
  'Wyoming',
];

const federalTax = (taxable: number, isJoint: boolean) => {
  const spouses = isJoint ? 2 : 1;
  let tax = 0;
  let from = 0;
  for (const [end, rate] of FEDERAL_BRACKETS) {
    tax += Math.max(0, Math.min(taxable, end * spouses) - from) * rate;
    from = end * spouses;
  }
  return tax;
};

export const filingStatusOf = (user: User, year: number) =>
  String(user.taxAnswers[year]?.[FILING_STATUS] ?? '');

const stateOf = (user: User, year: number): string => {
  const address = user.taxAnswers[year]?.[HOME_ADDRESS] as { state?: unknown } | undefined;
  return String([address?.state ?? []].flat()[0] ?? '');
};

/** Roughly what somebody owes who lives on this alone. */
export const estimateTax = (
  user: User,
  year: number,
  { profit, otherDeductions }: { profit: number; otherDeductions: number },
) => {
  const state = stateOf(user, year);
  const selfEmployment = Math.max(profit, 0) * SELF_EMPLOYMENT_SHARE * SELF_EMPLOYMENT_RATE;
  const taxable = Math.max(profit - otherDeductions - selfEmployment / 2, 0);
  const isJoint = /jointly|widower/i.test(filingStatusOf(user, year));
  const federal_income_tax = cents(federalTax(taxable, isJoint));
  const se_tax = cents(selfEmployment);
  const state_tax = state && !WITHOUT_INCOME_TAX.includes(state) ? cents(taxable * STATE_RATE) : 0;
  return {
    amounts: {
      federal_income_tax,
      se_tax,
      state_tax,
      total_tax: cents(federal_income_tax + se_tax + state_tax),
    },
    state_tax_case: state ? 'STATE' : 'NO_STATE',
  };
};
