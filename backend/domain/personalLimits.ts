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
  const { gifts } = tablesOf(year);
  return {
    standard: standardDeductions(year)[status],
    giftsBesideStandard: gifts.besideStandard * (status === 'married_filing_jointly' ? 2 : 1),
    /** Itemized gifts count only above it. */
    giftsFloor: Math.round(adjustedIncome * gifts.above),
    stateTaxes: stateTaxLimit(year, status, adjustedIncome),
    studentLoan,
  };
};
