import { BUCKET, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import { toCents } from '@/constants/helpers/money';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;

/** One part of a split that is still to be stored; its id only counts within the screen. */
export type SplitPart = TransactionRecord;

export type Split = {
  /** The amount to be divided. */
  total: number;
  /** The deductions, in the order in which they were added. */
  parts: SplitPart[];
  /** What is no deduction. */
  remainder: number;
  /** The last id given: none is used twice. */
  lastId: number;
};

const toDollars = (cents: number) => cents / 100;
const minus = (amount: number, taken: number) => toDollars(toCents(amount) - toCents(taken));

const isStaying = ({ isExiting }: SplitPart) => !isExiting;

/** Without those that are sliding off the screen. */
export const getStaying = ({ parts }: Split) => parts.filter(isStaying);

/** While there is one deduction, whatever it does not take is no deduction. */
const isCoupled = (split: Split) => getStaying(split).length === 1;

export const getNewExpense = (
  { merchant_name, txn_date, txn_category }: TransactionRecord,
  id: number,
  own: Partial<Pick<SplitPart, 'classification_status' | 'current_amount'>> = {},
): SplitPart => {
  const { classification_status = DEDUCTION, current_amount = 0 } = own;
  return {
    id,
    merchant_name,
    txn_date,
    txn_category,
    current_amount,
    original_amount: current_amount,
    tax_deductible_amount: classification_status === DEDUCTION ? current_amount : 0,
    classification_status,
    state: TXN_STATE.USER_ACCEPTED,
    bucket: BUCKET.NORMAL,
  };
};

/** The parts of an earlier split, or a first one that is still empty. */
export const startSplit = (
  expense: TransactionRecord,
  earlierParts: readonly TransactionRecord[] = [],
): Split => {
  const total = toDollars(toCents(expense.current_amount));
  if (earlierParts.length === 0)
    return { total, parts: [getNewExpense(expense, 1)], remainder: 0, lastId: 1 };
  const parts = earlierParts
    .filter(({ classification_status }) => classification_status === DEDUCTION)
    .map((part, index) => ({
      ...part,
      id: index + 1,
      current_amount: toDollars(toCents(part.current_amount)),
    }));
  const rest = earlierParts.findLast(
    ({ classification_status }) => classification_status === NON_DEDUCTION,
  );
  const remainder = toDollars(toCents(rest?.current_amount ?? 0));
  return { total, parts, remainder, lastId: parts.length };
};

const editPart = (split: Split, id: TransactionId, patch: Partial<SplitPart>): Split => ({
  ...split,
  parts: split.parts.map((part) => (part.id === id ? { ...part, ...patch } : part)),
});

/** A field also reports what it was given; such a report changes nothing. */
export const enterDeduction = (split: Split, id: TransactionId, amount: number): Split => {
  const held = split.parts.find((part) => part.id === id);
  if (!held || held.isExiting || toCents(amount) === toCents(held.current_amount)) return split;
  const entered = editPart(split, id, { current_amount: amount });
  if (!isCoupled(split)) return entered;
  return { ...entered, remainder: Math.max(minus(split.total, amount), 0) };
};

export const enterRemainder = (split: Split, amount: number): Split => {
  if (toCents(amount) === toCents(split.remainder)) return split;
  if (!isCoupled(split)) return { ...split, remainder: amount };
  const [{ id }] = getStaying(split);
  const current_amount = Math.max(minus(split.total, amount), 0);
  const remainder = minus(split.total, current_amount);
  return { ...editPart(split, id, { current_amount }), remainder };
};

export const addPart = (split: Split, expense: TransactionRecord): Split => {
  const lastId = split.lastId + 1;
  return { ...split, parts: [...split.parts, getNewExpense(expense, lastId)], lastId };
};

/** Lets a part slide off the screen; the last one stays. */
export const beginRemoval = (split: Split, id: TransactionId): Split =>
  isCoupled(split) ? split : editPart(split, id, { isExiting: true });

export const endRemoval = (split: Split, id: TransactionId): Split => ({
  ...split,
  parts: split.parts.filter((part) => part.id !== id),
});

export const categorise = (
  split: Split,
  ids: readonly TransactionId[],
  category: Pick<SplitPart, 'irs_category' | 'l2'>,
): Split => ({
  ...split,
  parts: split.parts.map((part) => (ids.includes(part.id) ? { ...part, ...category } : part)),
});

export const ERROR_TYPE = {
  NON_ZERO: 'Split the expense into more than one part',
  TOTAL_MISMATCH: 'Total amount should equal the original amount',
} as const;

export const checkSplit = (split: Split) => {
  const amounts = [...getStaying(split).map((part) => part.current_amount), split.remainder];
  const entered = amounts.reduce((sum, amount) => sum + toCents(amount), 0);
  const isWhole = entered === toCents(split.total);
  const count = amounts.filter((amount) => amount > 0).length;
  let error: string | undefined;
  if (isWhole && count === 1) error = ERROR_TYPE.NON_ZERO;
  else if (entered > 0 && !isWhole) error = ERROR_TYPE.TOTAL_MISMATCH;
  return {
    error,
    hint: entered === 0 ? 'Split the full amount to continue' : 'You’ve split the total amount',
    remaining: toDollars(toCents(split.total) - entered),
    isComplete: !error && isWhole && entered > 0,
  };
};

/** The deductions that need a category. */
export const getDeductions = (split: Split) =>
  getStaying(split).filter(({ current_amount }) => current_amount > 0);

/** All that the expense is split into; what is no deduction comes last. */
export const getFinalParts = (split: Split, expense: TransactionRecord): SplitPart[] => {
  const deductions = getDeductions(split);
  if (split.remainder <= 0) return deductions;
  const rest = { classification_status: NON_DEDUCTION, current_amount: split.remainder };
  return [...deductions, getNewExpense(expense, split.lastId + 1, rest)];
};
