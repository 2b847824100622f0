import type { FinTrackerDetails, FinTrackerPeriod } from '../../../src/contract/records/finTracker';
import { deductionSummary } from '../../domain/summaries';
import { estimateTax } from '../../domain/taxEstimate';
import {
  cents,
  counts,
  isDeposit,
  monthOfDay,
  sum,
  transactionsOfYear,
} from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';

/** Banks report what comes in as a negative amount; what a person adds may be a positive one. */
const incoming = ({ original_amount, current_amount }: Transaction) =>
  original_amount < 0 ? -current_amount : current_amount;

const QUARTERS = [0, 3, 6, 9, 12];
const IRS_QUARTERS = [0, 3, 5, 8, 12];

const joined = (months: FinTrackerPeriod[], starts: number[]): FinTrackerPeriod[] =>
  starts.slice(0, -1).map((start, index) => {
    const own = months.slice(start, starts[index + 1]);
    return {
      income_amount: sum(own, (month) => month.income_amount),
      expense_amount: sum(own, (month) => month.expense_amount),
      total_tax: sum(own, (month) => month.total_tax),
    };
  });

/** The year's money by month and quarter, from the same transactions as the lists. */
export const trackerDetails = (user: User, year: number): FinTrackerDetails => {
  const list = transactionsOfYear(user, year).filter(counts);
  const income = list.filter(({ classification_status }) => classification_status === 'IN');
  const expenses = list.filter((item) => !isDeposit(item));
  const { business_deductions, total_deductions } = deductionSummary(user, year);

  const income_amount = sum(income, incoming);
  const { amounts, state_tax_case } = estimateTax(user, year, {
    profit: income_amount - business_deductions,
    otherDeductions: total_deductions - business_deductions,
  });

  // Each month owes its share of the year's tax; the cents that rounding leaves go to the next.
  let earned = 0;
  let owed = 0;
  const monthly = Array.from({ length: 12 }, (_, month): FinTrackerPeriod => {
    const isOwn = ({ txn_date }: Transaction) => monthOfDay(txn_date) === month;
    const earnedNow = sum(income.filter(isOwn), incoming);
    earned += earnedNow;
    const owedNow = cents(income_amount ? (amounts.total_tax * earned) / income_amount : 0);
    const total_tax = cents(owedNow - owed);
    owed = owedNow;
    const expense_amount = sum(expenses.filter(isOwn), ({ current_amount }) => current_amount);
    return { income_amount: earnedNow, expense_amount, total_tax };
  });

  return {
    ytd: {
      income_amount,
      expense_amount: sum(expenses, ({ current_amount }) => current_amount),
      deductions: total_deductions,
      ...amounts,
    },
    state_tax_case,
    monthly,
    quarterly: joined(monthly, QUARTERS),
    irs_quarterly: joined(monthly, IRS_QUARTERS),
  };
};
