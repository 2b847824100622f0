import { findState } from './states';
import { BRACKET_RATES, type FilingStatus, tablesOf } from './taxTables';

const BRACKETS_OF = {
  single: 'single',
  married_filing_jointly: 'joint',
  married_filing_separately: 'separate',
  head_of_household: 'head',
  qualifying_widower: 'joint',
} as const;

const { round, max, min } = Math;

/** The tax on ordinary income by the year's brackets. */
export const federalIncomeTax = (year: number, status: FilingStatus, taxable: number): number => {
  const ends = [...tablesOf(year).brackets[BRACKETS_OF[status]], Number.POSITIVE_INFINITY];
  const parts = ends.map((end, index) => {
    const start = ends[index - 1] ?? 0;
    return max(min(taxable, end) - start, 0) * BRACKET_RATES[index]!;
  });
  return round(parts.reduce((sum, part) => sum + part, 0));
};

/** Of the profit, this much bears the self-employment tax. */
export const EARNINGS_SHARE = 0.9235;
const SMALLEST_EARNINGS = 400;
const SOCIAL_SECURITY = 0.124;
const MEDICARE = 0.029;

/** Wages have borne their part of the social security tax already. */
export const selfEmploymentTax = (year: number, profit: number, wages = 0): number => {
  const earnings = profit * EARNINGS_SHARE;
  if (earnings < SMALLEST_EARNINGS) return 0;
  const insured = min(earnings, max(tablesOf(year).wageBase - wages, 0));
  return round(insured * SOCIAL_SECURITY + earnings * MEDICARE);
};

export type TaxCase = {
  year: number;
  status: FilingStatus;
  /** Of one's own business, after what it costs. */
  profit: number;
  wages?: number;
  otherIncome?: number;
  /** The standard deduction or the itemized ones. */
  deduction: number;
  /** By its name. */
  state: string;
};

/** The taxes of a whole year, each line in whole dollars as on the forms. */
export const taxesOf = (one: TaxCase) => {
  const { year, status, profit, wages = 0, otherIncome = 0, deduction } = one;
  const selfEmployment = selfEmploymentTax(year, profit, wages);
  const halfOfSelfEmployment = round(selfEmployment / 2);
  const taxable = max(
    round(profit) + round(wages) + round(otherIncome) - halfOfSelfEmployment - round(deduction),
    0,
  );
  return {
    selfEmployment,
    halfOfSelfEmployment,
    taxable,
    income: federalIncomeTax(year, status, taxable),
    state: round((taxable * (findState(one.state)?.percent ?? 0)) / 100),
  };
};
