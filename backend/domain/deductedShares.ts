import type { ClassificationPatch } from '../../src/contract/records/transactions';
import {
  type AnswerTo,
  calcTaxDeductibleAmount,
  estimatedShareOf,
  isLoanPayment,
  knownShareOf,
  purposeOf,
  sharesMovedBy,
  usualShareOf,
} from '../../src/contract/shares';
import { touchTransactions, yearOfDay } from './transactions';
import type { Transaction, User } from './types';
import { userState } from './userState';

/** The interest in a loan payment until somebody knows more, in percent. The app names these shares. */
const ESTIMATED_INTERESTS: Record<string, number> = {
  'Mortgage payment': 10,
  'Vehicle loan payment': 15,
  'Other loan payment': 10,
  'Student loan payment': 30,
};

interface Remembered {
  /** By expense and purpose: what the person has set on it alone. Null where nobody has noted it yet. */
  sharesByHand: Record<number, Record<string, number>> | null;
  /** By payment: the interest for which its next category had no use. */
  loanInterests: Record<number, number>;
}

const rememberedOf = userState((): Remembered => ({ sharesByHand: null, loanInterests: {} }));

const answersFor = (user: User, { txn_date }: Transaction): AnswerTo => {
  const answers = user.taxAnswers[yearOfDay(txn_date)];
  return (questionId) => answers?.[questionId];
};

/** Earlier backends did not note who had set a share: neither an estimate nor an answer did this one. */
const findOwnShares = (user: User) =>
  Object.fromEntries(
    user.transactions.flatMap((transaction) => {
      const { id, biz_usage_pct: share } = transaction;
      const purpose = purposeOf(transaction);
      const isOwn =
        share &&
        share !== estimatedShareOf(transaction) &&
        share !== knownShareOf(transaction, answersFor(user, transaction));
      return purpose && isOwn ? [[id, { [purpose]: share }]] : [];
    }),
  );

const ownSharesOf = (user: User) => {
  const remembered = rememberedOf(user);
  remembered.sharesByHand ??= findOwnShares(user);
  return remembered.sharesByHand;
};

/** Gives an expense the shares that are usual for it, unless the person has set some on it. */
export const settleShare = (user: User, transaction: Transaction) => {
  const share =
    ownSharesOf(user)[transaction.id]?.[purposeOf(transaction) ?? ''] ??
    knownShareOf(transaction, answersFor(user, transaction)) ??
    // What an answer has brought stays when the answer is taken away.
    (transaction.biz_usage_pct ? undefined : estimatedShareOf(transaction));
  if (share !== undefined) transaction.biz_usage_pct = share || null;
  if (isLoanPayment(transaction.irs_category))
    transaction.interest_pct ||= ESTIMATED_INTERESTS[transaction.irs_category ?? ''];
  // A stored 0 means that nobody has set a share, and would deduct everything.
  transaction.tax_deductible_amount = share === 0 ? 0 : calcTaxDeductibleAmount(transaction);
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

const noteOwnShare = (user: User, transaction: Transaction) => {
  const purpose = purposeOf(transaction);
  if (!purpose) return;
  const own = ownSharesOf(user);
  const { [purpose]: _, ...others } = own[transaction.id] ?? {};
  const share = transaction.biz_usage_pct;
  const isOwn = share && share !== usualShareOf(transaction, answersFor(user, transaction));
  own[transaction.id] = isOwn ? { ...others, [purpose]: share } : others;
};

/** Writes a change over an expense, or a deposit. */
export const changeTransaction = (
  user: User,
  transaction: Transaction,
  patch: ClassificationPatch,
) => {
  const { loanInterests } = rememberedOf(user);
  const { id, interest_pct } = transaction;
  const moved = sharesMovedBy(patch, transaction, answersFor(user, transaction));
  Object.assign(transaction, moved, patch);

  // With a category or a detail, a share is what the app made of these, or an undo.
  const isSetByHand =
    patch.biz_usage_pct !== undefined && patch.irs_category === undefined && patch.l2 === undefined;
  if (isSetByHand) noteOwnShare(user, transaction);

  // Whoever corrects a slip gets back what the loan payment had.
  if (interest_pct && !transaction.interest_pct) loanInterests[id] = interest_pct;
  const isLoanAgain = isLoanPayment(patch.irs_category) && !transaction.interest_pct;
  if (isLoanAgain && loanInterests[id]) transaction.interest_pct = loanInterests[id];
  settleShare(user, transaction);
};

/** What was set by hand on an expense holds for the parts into which it is split. */
export const passOnShares = (user: User, parent: Transaction, part: Transaction) => {
  const own = ownSharesOf(user);
  const ofParent = own[parent.id];
  if (ofParent) own[part.id] = ofParent;
};
