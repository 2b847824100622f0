/*
 * Works out how much a user should put aside each month of the current year for federal,
 * self-employment and state tax. The same calculation runs twice, once without business deductions
 * and once with those expected for the whole year. The second result is the answer, and the first
 * only serves to tell how much the deductions save.
 */
import type { Reply } from '../../../src/contract/endpoints';
import { filingStatusOf, toFilingStatus } from '../../domain/filingStatus';
import { taxesOf } from '../../domain/incomeTax';
import { deductionSummary } from '../../domain/summaries';
import { monthOfDay, toDay, yearOfDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { annualized, incomeOf, statesOf } from './yearFigures';

const COLORS = { income: '#4AFFE0', selfEmployment: '#FFC94A', state: '#855AFF' };

/** A twelfth of what the year asks for beyond what an employer withholds. */
export const setAsideOf = (user: User, now: number): Reply<'GET /tax_engine/set_aside_result/'> => {
  const day = toDay(now);
  const year = yearOfDay(day);
  // Only the first state counts; without one, the state is an empty string.
  const [state = ''] = statesOf(user, year);
  const { freelanceIncome, withheld, ...income } = incomeOf(user, year, state);
  const { business_deductions, standard_deductions } = deductionSummary(user, year);

  const monthlyAfter = (businessDeductions: number) => {
    const taxes = taxesOf({
      ...income,
      year,
      state,
      status: toFilingStatus(filingStatusOf(user, year)),
      profit: freelanceIncome - businessDeductions,
      deduction: standard_deductions,
    });
    // Withholding that exceeds the income tax goes against the self-employment tax. With 5000
    // withheld, 4000 of income tax and 3000 of self-employment tax, 1000 is left over and 2000
    // remains to be saved for. The state has no such carry-over.
    const beyondIncomeTax = Math.max(withheld.federal - taxes.income, 0);
    const left = {
      income: taxes.income - withheld.federal,
      selfEmployment: taxes.selfEmployment - beyondIncomeTax,
      state: taxes.state - withheld.state,
    };
    // An overpaid tax is negative here and counts as 0, so it cannot lower the other parts.
    const ofMonth = (amount: number) => Math.round(Math.max(amount, 0) / 12);
    const breakdown = [
      {
        field_name: 'Federal income tax',
        amount: ofMonth(left.income),
        color: COLORS.income,
      },
      {
        field_name: 'Self-employment tax',
        amount: ofMonth(left.selfEmployment),
        color: COLORS.selfEmployment,
      },
      { field_name: 'State income tax', amount: ofMonth(left.state), color: COLORS.state },
    ];
    // Adds the rounded parts, so the total matches the amounts shown beside it.
    return { breakdown, total_amount: breakdown.reduce((sum, { amount }) => sum + amount, 0) };
  };

  const before = monthlyAfter(0).total_amount;
  const after = monthlyAfter(annualized(business_deductions, year, day).businessDeductions);
  // A fall from 500 to 400 a month gives 20 percent. With nothing due before deductions there is
  // nothing to divide by, so it is 0.
  return {
    year,
    month: monthOfDay(day) + 1,
    ...after,
    percent_amount_changed: before > 0 ? (1 - after.total_amount / before) * 100 : 0,
  };
};
