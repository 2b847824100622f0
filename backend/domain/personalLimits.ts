import { earningsOf, profitOf } from './earnings';
import { stateTaxLimit, taxesOf } from './incomeTax';
import { tablesOf } from './taxTables';
import { standardDeductions } from './taxYear';
import type { User } from './types';

/** What counts of the personal deductions, going by what is known of the year so far. */
export const personalLimitsOf = (user: User, year: number) => {
  const earnings = earningsOf(user, year, `${year + 1}-01-01`);
  const { status } = earnings;
  const profit = profitOf(earnings);
  const { adjustedIncome, studentLoan } = taxesOf({ ...earnings, profit, deduction: 0, state: '' });
  return {
    standard: standardDeductions(year)[status],
    gifts: tablesOf(year).gifts * (status === 'married_filing_jointly' ? 2 : 1),
    stateTaxes: stateTaxLimit(year, status, adjustedIncome),
    studentLoan,
  };
};
