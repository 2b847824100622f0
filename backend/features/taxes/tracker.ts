import type { FinTrackerDetails, FinTrackerPeriod } from '../../../src/contract/records/finTracker';
import { federalTaxesOf, taxesOf } from '../../domain/incomeTax';
import { deductionSummary } from '../../domain/summaries';
import { HOME_ADDRESS } from '../../domain/taxQuestions';
import {
  cents,
  counts,
  isDeposit,
  monthOfDay,
  sum,
  transactionsOfYear,
} from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';
import { taxCaseOf, yearFiguresOf } from '../../domain/yearFigures';
import { fieldsOf, incomeDeposits, incomeOf, incoming } from '../../domain/yearIncome';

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

/**
 * What the business adds to the taxes of the year, for the part of its income that has come in.
 * The taxes on wages never reach the bank account that is tracked.
 */
const taxesSoFar = (user: User, year: number, day: string) => {
  const [home] = [fieldsOf(user.taxAnswers[year]?.[HOME_ADDRESS]).state ?? []].flat();
  const state = String(home ?? '');
  const figures = yearFiguresOf(user, year, day, { state });
  const { freelanceDeposits } = incomeOf(user, year);
  const one = taxCaseOf(figures);
  const [all, others] = [taxesOf(one), taxesOf({ ...one, profit: 0 })];
  const share = freelanceDeposits > 0 ? freelanceDeposits / figures.freelanceIncome : 0;
  const added = (tax: (taxes: typeof all) => number) =>
    Math.round(Math.max(tax(all) - tax(others), 0) * share);
  const federal = added((taxes) => {
    const { income, selfEmployment } = federalTaxesOf(taxes);
    return income + selfEmployment;
  });
  // What the business costs of the credit for children is no self-employment tax.
  const se_tax = Math.min(
    added((taxes) => taxes.selfEmployment + taxes.additionalMedicare),
    federal,
  );
  const state_tax = added((taxes) => taxes.state);
  return {
    amounts: {
      federal_income_tax: federal - se_tax,
      se_tax,
      state_tax,
      total_tax: federal + state_tax,
    },
    state_tax_case: state ? 'STATE' : 'NO_STATE',
  };
};

/** The year's money by month and quarter, from the same transactions as the lists. */
export const trackerDetails = (user: User, year: number, day: string): FinTrackerDetails => {
  const income = incomeDeposits(user, year);
  const expenses = transactionsOfYear(user, year)
    .filter(counts)
    .filter((item) => !isDeposit(item));

  const income_amount = sum(income, incoming);
  const { amounts, state_tax_case } = taxesSoFar(user, year, day);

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
      deductions: deductionSummary(user, year).total_deductions,
      ...amounts,
    },
    state_tax_case,
    monthly,
    quarterly: joined(monthly, QUARTERS),
    irs_quarterly: joined(monthly, IRS_QUARTERS),
  };
};
