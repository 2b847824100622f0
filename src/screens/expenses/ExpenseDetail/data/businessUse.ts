import { removeCommasFromAmount } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { calcTaxDeductibleAmount } from '@/contract/shares';

type Expense = Pick<TransactionRecord, 'current_amount' | 'biz_usage_pct'>;

const AMOUNT = /^\d*\.?\d*$/;
const inCents = (amount: number) => Math.round(amount * 100);
const toText = (amount: number) => amount.toFixed(2);
/** A lone point is on the way to ".5". */
const numberOf = (text: string) => Number(text) || 0;

/** 0, too, means that nobody has set a share. */
export const businessPctOf = ({ biz_usage_pct }: Expense) => biz_usage_pct || 100;

export const businessAmountOf = ({ current_amount, biz_usage_pct }: Expense) =>
  calcTaxDeductibleAmount({ current_amount, biz_usage_pct });

export const businessTextOf = (expense: Expense) => toText(businessAmountOf(expense));

/** The whole percentage that a business amount is of the expense. */
export const pctOfText = (text: string, { current_amount }: Expense): number =>
  current_amount > 0 ? Math.round((inCents(numberOf(text)) * 100) / inCents(current_amount)) : 0;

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
  return inCents(numberOf(next)) > inCents(current_amount) ? before : next;
};
