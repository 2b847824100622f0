import { childCreditOf, type Dependents, NO_DEPENDENTS } from './childCredit';
import { findState } from './states';
import { BRACKET_RATES, type FilingStatus, tablesOf } from './taxTables';

const BRACKETS_OF = {
  single: 'single',
  married_filing_jointly: 'joint',
  married_filing_separately: 'separate',
  head_of_household: 'head',
  qualifying_widower: 'joint',
} as const;

/** For limits that only a couple has twice or by halves. */
const limitFor = (status: FilingStatus) => {
  if (status === 'married_filing_jointly') return 'joint';
  return status === 'married_filing_separately' ? 'separate' : 'single';
};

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

const earningsOf = (profit: number) => {
  const earnings = profit * EARNINGS_SHARE;
  return earnings < SMALLEST_EARNINGS ? 0 : earnings;
};

/** Wages of the same person have borne their part of the social security tax already. */
export const selfEmploymentTax = (year: number, profit: number, wages = 0): number => {
  const earnings = earningsOf(profit);
  const insured = min(earnings, max(tablesOf(year).wageBase - wages, 0));
  return round(insured * SOCIAL_SECURITY + earnings * MEDICARE);
};

/** The law names these amounts; they do not follow the prices. */
const ADDITIONAL_MEDICARE = {
  rate: 0.009,
  above: { single: 200_000, joint: 250_000, separate: 125_000 },
};

/** On what is earned by oneself. That on the wages is the employer's to withhold. */
const additionalMedicareTax = (status: FilingStatus, profit: number, wages: number) => {
  const { rate, above } = ADDITIONAL_MEDICARE;
  return round(max(earningsOf(profit) - max(above[limitFor(status)] - wages, 0), 0) * rate);
};

const BUSINESS_INCOME = { share: 0.2, leastFrom: 1000 };

/** From which taxable income on the deduction for business income shrinks, and where that ends. */
export const businessIncomeRange = (year: number, status: FilingStatus) => {
  const { businessIncome, businessIncomeShrinksOver } = tablesOf(year);
  const kind = limitFor(status);
  const start = businessIncome[kind];
  return { start, end: start + businessIncomeShrinksOver * (kind === 'joint' ? 2 : 1) };
};

/** The deduction for qualified business income; `taxable` is what is taxed without it. */
const businessIncomeDeduction = (
  year: number,
  status: FilingStatus,
  { business, taxable }: { business: number; taxable: number },
) => {
  const { share, leastFrom } = BUSINESS_INCOME;
  const { start, end } = businessIncomeRange(year, status);
  // Of a business without employees nothing is left at the end.
  const left = min(max((end - taxable) / (end - start), 0), 1);
  const least = business < leastFrom ? 0 : tablesOf(year).leastForBusiness;
  return min(max(round(min(business * left, taxable) * share), least), taxable);
};

const STATE_TAXES = { always: 10_000, reduction: 0.3 };

/** What counts of the state and local taxes when deductions are itemized. */
export const stateTaxLimit = (year: number, status: FilingStatus, income: number) => {
  const { most, fullUpTo } = tablesOf(year).stateTaxes;
  const { always, reduction } = STATE_TAXES;
  const persons = status === 'married_filing_separately' ? 2 : 1;
  const left = most / persons - max(income - fullUpTo / persons, 0) * reduction;
  return round(max(left, always / persons));
};

/** The incomes over which the deduction shrinks to nothing. */
const STUDENT_LOANS = { most: 2500, shrinksOver: { single: 15_000, joint: 30_000 } };

/** Married people who file separately deduct none of it. */
const studentLoanDeduction = (
  year: number,
  status: FilingStatus,
  { interest, income }: { interest: number; income: number },
) => {
  const kind = limitFor(status);
  if (kind === 'separate') return 0;
  const { most, shrinksOver } = STUDENT_LOANS;
  const lost = max(income - tablesOf(year).studentLoans[kind], 0) / shrinksOver[kind];
  return round(min(interest, most) * max(1 - lost, 0));
};

export type TaxCase = {
  year: number;
  status: FilingStatus;
  /** Of one's own business, after what it costs. */
  profit: number;
  /** Those of a couple are taken for the spouse's, who has a social security limit of her own. */
  wages?: number;
  otherIncome?: number;
  /** What was paid. */
  studentLoanInterest?: number;
  dependents?: Dependents;
  /** The standard deduction or the itemized ones. */
  deduction: number;
  /** By its name. */
  state: string;
};

/** The taxes of a whole year, each line in whole dollars as on the forms. */
export const taxesOf = (one: TaxCase) => {
  const { year, status, profit, wages = 0, otherIncome = 0, deduction } = one;
  const { studentLoanInterest: interest = 0, dependents = NO_DEPENDENTS } = one;
  const ownWages = status === 'married_filing_jointly' ? 0 : wages;
  const selfEmployment = selfEmploymentTax(year, profit, ownWages);
  const halfOfSelfEmployment = round(selfEmployment / 2);
  const income = round(profit) + round(wages) + round(otherIncome) - halfOfSelfEmployment;
  const studentLoan = studentLoanDeduction(year, status, { interest, income });
  const adjustedIncome = income - studentLoan;
  // States do not know the deduction for business income.
  const taxableByState = max(adjustedIncome - round(deduction), 0);
  const businessIncome = businessIncomeDeduction(year, status, {
    business: profit - halfOfSelfEmployment,
    taxable: taxableByState,
  });
  const taxable = taxableByState - businessIncome;
  const tax = federalIncomeTax(year, status, taxable);
  const earned = round(wages) + round(profit) - halfOfSelfEmployment;
  return {
    selfEmployment,
    halfOfSelfEmployment,
    additionalMedicare: additionalMedicareTax(status, profit, wages),
    studentLoan,
    adjustedIncome,
    businessIncome,
    taxable,
    taxableByState,
    income: tax,
    ...childCreditOf({ year, status, dependents }, { adjustedIncome, tax, earned }),
    state: round((taxableByState * (findState(one.state)?.percent ?? 0)) / 100),
  };
};

/** The two federal taxes after the credit for children, whose part beyond the one lowers the other. */
export const federalTaxesOf = (taxes: ReturnType<typeof taxesOf>) => ({
  income: taxes.income - taxes.childCredit,
  selfEmployment: taxes.selfEmployment + taxes.additionalMedicare - taxes.childRefund,
});
