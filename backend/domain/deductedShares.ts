import type { ClassificationPatch } from '../../src/contract/records/transactions';
import {
  answeredShare,
  calcTaxDeductibleAmount,
  isLoanPayment,
  sharedThingOf,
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

const answeredFor = (user: User, transaction: Transaction) => {
  const answers = user.taxAnswers[yearOfDay(transaction.txn_date)];
  return answeredShare(transaction, (questionId) => answers?.[questionId]);
};

/** Earlier backends did not note who had set a share: neither an estimate nor an answer did this one. */
const findOwnShares = (user: User) =>
  Object.fromEntries(
    user.transactions.flatMap((transaction) => {
      const { id, irs_category, biz_usage_pct } = transaction;
      const isOwn =
        biz_usage_pct &&
        biz_usage_pct !== ESTIMATED_SHARES[irs_category ?? ''] &&
        biz_usage_pct !== answeredFor(user, transaction);
      return isOwn ? [[id, biz_usage_pct]] : [];
    }),
  );

const ownSharesOf = (user: User) => {
  const remembered = rememberedOf(user);
  remembered.ownShares ??= findOwnShares(user);
  return remembered.ownShares;
};

/** Gives an expense the share that the answers name, unless the person has set one on it. */
export const settleShare = (user: User, transaction: Transaction) => {
  const share = answeredFor(user, transaction);
  const current = transaction.biz_usage_pct;
  const isOwn = Boolean(current) && ownSharesOf(user)[transaction.id] === current;
  if (share !== undefined && !isOwn) transaction.biz_usage_pct = share || null;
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

/**
 * Writes a change over an expense. Its shares belong to its category and go with it, unless the
 * change names them.
 */
export const changeTransaction = (user: User, expense: Transaction, patch: ClassificationPatch) => {
  const { rejectedCategories, loanInterests } = rememberedOf(user);
  const own = ownSharesOf(user);
  const { id, biz_usage_pct, interest_pct } = expense;
  const category = expense.irs_category || rejectedCategories[id];
  const thing = sharedThingOf({ ...expense, irs_category: category });
  const isOwn = Boolean(biz_usage_pct) && own[id] === biz_usage_pct;
  Object.assign(expense, patch);

  if (patch.irs_category) delete rejectedCategories[id];
  else if (patch.irs_category !== undefined && category) rejectedCategories[id] = category;

  const isReplaced = Boolean(category && patch.irs_category && patch.irs_category !== category);
  const isForOtherThing = Boolean(category && patch.l2) && sharedThingOf(expense) !== thing;
  if (patch.biz_usage_pct === undefined) {
    if (isReplaced || (isForOtherThing && !isOwn)) expense.biz_usage_pct = null;
  } else if (patch.irs_category === undefined && patch.l2 === undefined) {
    // Together with a category or a detail, it would be what the app made of these, or an undo.
    if (patch.biz_usage_pct && patch.biz_usage_pct !== answeredFor(user, expense))
      own[id] = patch.biz_usage_pct;
    else delete own[id];
  }

  if (patch.irs_category && isLoanPayment(patch.irs_category)) {
    // Whoever corrects a slip gets back what the payment had.
    if (!expense.interest_pct && loanInterests[id]) expense.interest_pct = loanInterests[id];
  } else if (isReplaced) {
    if (interest_pct) loanInterests[id] = interest_pct;
    if (patch.interest_pct === undefined) expense.interest_pct = null;
  }
  settleShare(user, expense);
};
