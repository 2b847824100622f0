import type { ClassificationPatch } from '../../src/contract/records/transactions';
import {
  type AnswerTo,
  calcTaxDeductibleAmount,
  isLoanPayment,
  sharesMovedBy,
  usualShareOf,
} from '../../src/contract/shares';
import { touchTransactions, yearOfDay } from './transactions';
import type { Transaction, User } from './types';
import { userState } from './userState';

/** What mixed costs are taken for until somebody says how much of them is for the work. */
export const ESTIMATED_SHARES: Record<string, number> = {
  Phone: 60,
  'Internet (WiFi)': 60,
  Rent: 20,
  Utilities: 20,
  'Home & office insurance': 20,
  'Vehicle insurance': 40,
  'Gas & vehicle services': 40,
};

/** The interest in a loan payment until somebody knows more, in percent. The app names these shares. */
const ESTIMATED_INTERESTS: Record<string, number> = {
  'Mortgage payment': 10,
  'Vehicle loan payment': 15,
  'Other loan payment': 10,
  'Student loan payment': 30,
};

interface Remembered {
  /** By expense: what the person has set on it alone. Null in the state of an earlier backend. */
  ownShares: Record<number, number> | null;
  /** By expense: the category that a rejection took away. */
  rejectedCategories: Record<number, string>;
  /** By payment: the interest for which its next category had no use. */
  loanInterests: Record<number, number>;
}

const rememberedOf = userState(
  (): Remembered => ({ ownShares: null, rejectedCategories: {}, loanInterests: {} }),
);

const answersFor = (user: User, { txn_date }: Transaction): AnswerTo => {
  const answers = user.taxAnswers[yearOfDay(txn_date)];
  return (questionId) => answers?.[questionId];
};

const usualFor = (user: User, transaction: Transaction) =>
  usualShareOf(transaction, answersFor(user, transaction));

/** Earlier backends did not note who had set a share: neither an estimate nor an answer did this one. */
const findOwnShares = (user: User) =>
  Object.fromEntries(
    user.transactions.flatMap((transaction) => {
      const { id, irs_category, biz_usage_pct } = transaction;
      const isOwn =
        biz_usage_pct &&
        biz_usage_pct !== ESTIMATED_SHARES[irs_category ?? ''] &&
        biz_usage_pct !== usualFor(user, transaction);
      return isOwn ? [[id, biz_usage_pct]] : [];
    }),
  );

const ownSharesOf = (user: User) => {
  const remembered = rememberedOf(user);
  remembered.ownShares ??= findOwnShares(user);
  return remembered.ownShares;
};

/** Gives an expense the shares that are usual for it, unless the person has set some on it. */
export const settleShare = (user: User, transaction: Transaction) => {
  const share = usualFor(user, transaction);
  const current = transaction.biz_usage_pct;
  const isOwn = Boolean(current) && ownSharesOf(user)[transaction.id] === current;
  if (share !== undefined && !isOwn) transaction.biz_usage_pct = share || null;
  if (isLoanPayment(transaction.irs_category))
    transaction.interest_pct ||= ESTIMATED_INTERESTS[transaction.irs_category ?? ''];
  // A stored 0 means that nobody has set a share, and would deduct everything.
  const isPrivate = share === 0 && !transaction.biz_usage_pct;
  transaction.tax_deductible_amount = isPrivate ? 0 : calcTaxDeductibleAmount(transaction);
};

/** For whoever has answered something: all expenses follow. */
export const settleShares = (user: User, now: number) => {
  let hasChanged = false;
  for (const transaction of user.transactions) {
    const { biz_usage_pct, tax_deductible_amount } = transaction;
    settleShare(user, transaction);
    hasChanged ||=
      biz_usage_pct !== transaction.biz_usage_pct ||
      tax_deductible_amount !== transaction.tax_deductible_amount;
  }
  if (hasChanged) touchTransactions(user, now);
};

/** Writes a change over an expense, or a deposit. Shares that it names are taken as they are. */
export const changeTransaction = (
  user: User,
  transaction: Transaction,
  patch: ClassificationPatch,
) => {
  const { rejectedCategories, loanInterests } = rememberedOf(user);
  const own = ownSharesOf(user);
  const { id, biz_usage_pct } = transaction;
  const category = transaction.irs_category || rejectedCategories[id];
  const isOwnShare = Boolean(biz_usage_pct) && own[id] === biz_usage_pct;
  const expense = { ...transaction, irs_category: category };
  const moved = sharesMovedBy(patch, { expense, isOwnShare }, answersFor(user, transaction));
  Object.assign(transaction, moved, patch);

  if (patch.irs_category) delete rejectedCategories[id];
  else if (patch.irs_category !== undefined && category) rejectedCategories[id] = category;

  // With a category or a detail, a share is what the app made of these, or an undo.
  const isSetByHand =
    patch.biz_usage_pct !== undefined && patch.irs_category === undefined && patch.l2 === undefined;
  if (isSetByHand) {
    delete own[id];
    if (patch.biz_usage_pct && patch.biz_usage_pct !== usualFor(user, transaction))
      own[id] = patch.biz_usage_pct;
  }

  // Whoever corrects a slip gets back what the loan payment had.
  if (expense.interest_pct && !transaction.interest_pct) loanInterests[id] = expense.interest_pct;
  const isLoanAgain = isLoanPayment(patch.irs_category) && !transaction.interest_pct;
  if (isLoanAgain && loanInterests[id]) transaction.interest_pct = loanInterests[id];
  settleShare(user, transaction);
};
