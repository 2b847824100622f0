import { isPersonal } from '../../domain/reviewedCosts';
import { DEDUCTION_CATEGORIES } from '../../domain/taxonomy/deductions';
import {
  counts,
  groupBy,
  isDeposit,
  newestFirst,
  sum,
  transactionsOfYear,
} from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';

/** What was spent at one place or on one kind of thing, and what of it the person deducts. */
export interface Spending {
  name: string;
  icon: string;
  spent: number;
  deducted: number;
  /** The deducted expenses, newest first. */
  deductions: Transaction[];
}

const byDeduction = (one: Spending, other: Spending) => other.deducted - one.deducted;

const spendingOf = (name: string, expenses: Transaction[]): Spending => {
  const deductions = newestFirst(
    expenses.filter(({ classification_status }) => classification_status === 'DE'),
  );
  return {
    name,
    icon: DEDUCTION_CATEGORIES[deductions[0]?.irs_category ?? '']?.icon ?? 'receipt-text',
    spent: sum(expenses, ({ current_amount }) => current_amount),
    deducted: sum(deductions, ({ tax_deductible_amount }) => tax_deductible_amount),
    deductions,
  };
};

const spendingBy = (expenses: Transaction[], key: (expense: Transaction) => string) =>
  [...groupBy(expenses, key)]
    .map(([name, group]) => spendingOf(name, group))
    .filter(({ name, deducted }) => name && deducted > 0)
    .sort(byDeduction);

const lookAt = (user: User, year: number) => {
  // Personal deductions hardly ever exceed the standard deduction, and then save nothing.
  const expenses = transactionsOfYear(user, year).filter(
    (item) => counts(item) && !isDeposit(item) && !isPersonal(item),
  );
  return {
    year,
    all: spendingOf('', expenses),
    merchants: spendingBy(expenses, ({ merchant_name }) => merchant_name),
    categories: spendingBy(expenses, ({ irs_category }) => irs_category ?? ''),
  };
};

export type Deductions = ReturnType<typeof lookAt>;

/** A year that has just begun has little to tell. */
export const deductionsToTell = (user: User, year: number): Deductions => {
  const current = lookAt(user, year);
  return current.categories.length >= 3 ? current : lookAt(user, year - 1);
};
