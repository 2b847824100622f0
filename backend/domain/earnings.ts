import { type BusinessCosts, businessCostsOf } from './businessCosts';
import { dependentsOf } from './dependents';
import { filingStatusOf, toFilingStatus } from './filingStatus';
import type { TaxCase } from './incomeTax';
import { carryOn, type Pace } from './pace';
import { dollars } from './quarterlySteps';
import { studentLoanInterest } from './reviewedCosts';
import type { User } from './types';
import { incomeOf } from './yearIncome';

/** What a year brings in, and what comes off it whichever personal deduction somebody takes. */
export type Earnings = Omit<TaxCase, 'profit' | 'deduction' | 'state'> & {
  freelanceIncome: number;
  business: BusinessCosts;
  /** What was assumed, if there is something to tell. */
  notes: string[];
};

export const profitOf = ({ freelanceIncome, business }: Earnings) => {
  const { deductions, homeOffice, miles } = business;
  const costs = [deductions, homeOffice, miles].map(Math.round);
  return costs.reduce((left, cost) => left - cost, Math.round(freelanceIncome));
};

/** People know what they expect of a year, until more has come in. */
const freelanceIncomeOf = (
  { freelanceAnswer: answer, freelanceDeposits: deposits }: ReturnType<typeof incomeOf>,
  { begun, toYear }: Pace,
): [number, ...string[]] => {
  if (answer > 0 && deposits <= answer) return [answer];
  if (answer > 0)
    return [
      deposits,
      `Your deposits come to ${dollars(deposits)} of 1099 income, more than the ${dollars(answer)} of your tax profile, so they count.`,
    ];
  const income = toYear(deposits);
  if (begun === 12 || deposits === 0) return [income];
  return [
    income,
    `Your 1099 income of ${dollars(deposits)} so far counts as that of ${begun} months, and so comes to ${dollars(income)} a year.`,
  ];
};

/** `day` tells how much of the year is over; `entered` stands in for the reviewed business expenses. */
export const earningsOf = (user: User, year: number, day: string, entered?: number): Earnings => {
  const income = incomeOf(user, year);
  const { wages, otherIncome, otherDeposits } = income;
  const pace = carryOn(year, day);
  const [freelanceIncome, ...incomeNotes] = freelanceIncomeOf(income, pace);
  const business = businessCostsOf(user, year, pace, { income: freelanceIncome, entered });
  const fromBank = `Other income includes ${dollars(otherDeposits)} of interest, dividends or rent among your deposits.`;
  return {
    year,
    status: toFilingStatus(filingStatusOf(user, year)),
    freelanceIncome,
    business,
    wages,
    otherIncome,
    dependents: dependentsOf(user, year),
    studentLoanInterest: pace.toYear(studentLoanInterest(user, year)),
    notes: [...incomeNotes, ...(otherDeposits > 0 ? [fromBank] : []), ...business.notes],
  };
};
