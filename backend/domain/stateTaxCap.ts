import { filingStatusOf, toFilingStatus } from './filingStatus';
import { stateTaxLimit, taxesOf } from './incomeTax';
import { reviewedCosts } from './reviewedCosts';
import type { User } from './types';
import { incomeOf } from './yearIncome';

/** What counts of the state and local taxes that somebody itemizes. */
export const stateTaxCapOf = (user: User, year: number) => {
  const status = toFilingStatus(filingStatusOf(user, year));
  const { freelanceAnswer, freelanceDeposits, wages, otherIncome } = incomeOf(user, year);
  const { adjustedIncome } = taxesOf({
    year,
    status,
    profit: Math.max(freelanceAnswer, freelanceDeposits) - reviewedCosts(user, year).total,
    wages,
    otherIncome,
    deduction: 0,
    state: '',
  });
  return stateTaxLimit(year, status, adjustedIncome);
};
