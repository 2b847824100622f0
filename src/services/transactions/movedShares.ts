import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { type AnswerTo, isLoanPayment, sharesMovedBy, usualShareOf } from '@/contract/shares';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';

/** The IRS category that a rejection took away, until the expense gets one again. */
const rejectedCategories = new Map<TransactionId, string>();

export const rememberRejectedCategories = (
  records: readonly TransactionRecord[],
  { irs_category: given }: ClassificationPatch,
) => {
  if (given === undefined) return;
  for (const { id, irs_category } of records) {
    if (given) rejectedCategories.delete(id);
    else if (irs_category) rejectedCategories.set(id, irs_category);
  }
};

const answersIn =
  (state: RootState): AnswerTo =>
  (questionId) =>
    getCurrentAppYearTaxProfileQuestionDetails(state, questionId).answer;

/** The change with what a new category or detail does to the shares of this expense. */
export const withMovedShares = (
  state: RootState,
  record: TransactionRecord,
  patch: ClassificationPatch,
): ClassificationPatch => {
  const answerTo = answersIn(state);
  const irs_category = record.irs_category || rejectedCategories.get(record.id);
  const expense = { ...record, irs_category };
  const share = record.biz_usage_pct;
  const isOwnShare = Boolean(share) && share !== usualShareOf(expense, answerTo);
  return { ...patch, ...sharesMovedBy(patch, { expense, isOwnShare }, answerTo) };
};

/**
 * Whether the backend may come to other shares: it remembers the interest of former loan payments, and
 * what was rejected before the app was opened; and only it can leave nothing of an expense.
 */
export const isForBackendToSay = (
  state: RootState,
  record: TransactionRecord,
  patch: ClassificationPatch,
): boolean => {
  const isUnknown = !record.irs_category && !rejectedCategories.has(record.id);
  return (
    (isLoanPayment(patch.irs_category) && !record.interest_pct) ||
    (isUnknown && Boolean(record.biz_usage_pct || record.interest_pct)) ||
    usualShareOf({ ...record, ...patch }, answersIn(state)) === 0
  );
};
