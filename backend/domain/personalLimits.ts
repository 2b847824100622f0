import { getKnownIncome } from '../../src/contract/knownIncome';
import { earningsOf, profitOf } from './earnings';
import { stateTaxLimit, taxesOf } from './incomeTax';
import { tablesOf } from './taxTables';
import { standardDeductions } from './taxYear';
import type { User } from './types';
import { incomeOf } from './yearIncome';

const MEDICAL_SHARE = 0.075;

/** Whoever has named no income yet has told a range at the sign-up. */
const toldIncome = (user: User, year: number) => {
  const { freelanceAnswer, wages } = incomeOf(user, year);
  const answers = user.taxAnswers[year] ?? {};
  return freelanceAnswer + wages > 0 ? 0 : getKnownIncome((id) => answers[id]);
};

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
    /** Medical expenses count only above it. */
    medicalFloor: Math.max(adjustedIncome, toldIncome(user, year)) * MEDICAL_SHARE,
    stateTaxes: stateTaxLimit(year, status, adjustedIncome),
    studentLoan,
  };
};
