import { removeCommasFromAmount, toCents } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { businessShareOf, calcTaxDeductibleAmount, isMeal, sharedThingOf } from '@/contract/shares';

type Expense = Pick<TransactionRecord, 'current_amount'> & Parameters<typeof businessShareOf>[0];

const AMOUNT = /^\d*\.?\d*$/;
const toText = (amount: number) => amount.toFixed(2);
/** A lone point is on the way to ".5". */
const numberOf = (text: string) => Number(text) || 0;

/** Whether the detail says how much of the expense is business. */
export const hasBusinessUse = (expense: Expense) =>
  sharedThingOf(expense) !== undefined || isMeal(expense) || businessShareOf(expense) < 100;

export const businessTextOf = (expense: Expense) => {
  const biz_usage_pct = businessShareOf(expense);
  const { current_amount } = expense;
  return toText(biz_usage_pct && calcTaxDeductibleAmount({ current_amount, biz_usage_pct }));
};

/** The whole percentage that a business amount is of the expense. */
export const pctOfText = (text: string, { current_amount }: Expense): number =>
  current_amount > 0 ? Math.round((toCents(numberOf(text)) * 100) / toCents(current_amount)) : 0;

/** Whole dollars, except that the business share of an expense is never more than all of it. */
export const textOfPct = (pct: number, { current_amount }: Expense): string =>
  toText(
    pct >= 100
      ? current_amount
      : Math.min(Math.round((pct * current_amount) / 100), current_amount),
  );

/** What the field holds after typing: what was there, when the typed text is no possible share. */
export const typedBusinessAmount = (
  typed: string,
  before: string,
  { current_amount }: Expense,
): string => {
  const text = removeCommasFromAmount(typed);
  if (!AMOUNT.test(text)) return before;
  const decimals = text.split('.')[1] ?? '';
  const next = decimals.length > 2 ? toText(numberOf(text)) : text;
  return toCents(numberOf(next)) > toCents(current_amount) ? before : next;
};
