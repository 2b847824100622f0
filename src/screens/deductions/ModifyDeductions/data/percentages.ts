import { parseAmountTextToFloat, toCents } from '@/constants/helpers/money';
import { EXPENSE_PCT_TYPE, type ExpensePctType } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { businessShareOf } from '@/contract/shares';

type Expense = Pick<TransactionRecord, 'current_amount' | 'interest_pct'> &
  Parameters<typeof businessShareOf>[0];

/** What the drawer changes; the percentage follows from it. */
export type PctAmount = {
  /** The deductible part in dollars, as typed or slid to. */
  pctAmount: string;
  totalAmount: number;
  isValid: boolean;
};

/** The whole percentage that a part is of the total. */
export const percentageOf = (part: number, total: number): number =>
  total === 0 ? 0 : Math.round((part / total) * 100);

export const percentageIn = ({ pctAmount, totalAmount }: PctAmount): number =>
  percentageOf(parseAmountTextToFloat(pctAmount), totalAmount);

/** 0, too, means that nobody has set a share, and then all of the expense counts. */
const shareOf = (expense: Expense, type?: ExpensePctType) => {
  if (type === EXPENSE_PCT_TYPE.BIZ_USAGE_PCT) return businessShareOf(expense);
  if (type === EXPENSE_PCT_TYPE.INTEREST_PCT) return expense.interest_pct || 100;
  return 0;
};

export const withTypedAmount = (totalAmount: number, pctAmount: string): PctAmount => ({
  pctAmount,
  totalAmount,
  isValid: toCents(parseAmountTextToFloat(pctAmount)) <= toCents(totalAmount),
});

export const withPercentage = (totalAmount: number, percentage: number): PctAmount =>
  withTypedAmount(totalAmount, String((toCents(totalAmount) * percentage) / 10_000));

/** Begins with what the expenses deduct now. */
export const amountsOf = (expenses: readonly Expense[], type?: ExpensePctType): PctAmount => {
  let total = 0;
  let part = 0;
  for (const expense of expenses) {
    const cents = toCents(expense.current_amount);
    total += cents;
    part += cents * shareOf(expense, type);
  }
  return withTypedAmount(total / 100, String(part / 10_000));
};
