import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import {
  type AnswerTo,
  hasBeenSorted,
  isLoanPayment,
  purposeOf,
  sharesMovedBy,
  usualShareOf,
} from '@/contract/shares';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';

/** Of each purpose that an expense has had: the share that somebody had set by hand, or none. */
const leftShares = new Map<TransactionId, Map<string, number | undefined>>();

export const answersIn =
  (state: RootState): AnswerTo =>
  (questionId) =>
    getCurrentAppYearTaxProfileQuestionDetails(state, questionId).answer;

/** For whoever corrects a slip. */
export const rememberLeftShares = (
  state: RootState,
  records: readonly TransactionRecord[],
  patch: ClassificationPatch,
) => {
  for (const record of records) {
    const purpose = purposeOf(record);
    if (!purpose || purpose === purposeOf({ ...record, ...patch })) continue;
    const share = record.biz_usage_pct || undefined;
    const isOwn = share !== usualShareOf(record, answersIn(state));
    const known = leftShares.get(record.id) ?? new Map<string, number | undefined>();
    leftShares.set(record.id, known.set(purpose, isOwn ? share : undefined));
  }
};

/** The change with what a new category or detail does to the shares of this expense. */
export const withMovedShares = (
  state: RootState,
  record: TransactionRecord,
  patch: ClassificationPatch,
): ClassificationPatch => {
  const moved = sharesMovedBy(patch, record, answersIn(state));
  const own = leftShares.get(record.id)?.get(purposeOf({ ...record, ...patch }) ?? '');
  const comesBack = own !== undefined && moved.biz_usage_pct !== undefined;
  return { ...patch, ...moved, ...(comesBack && { biz_usage_pct: own }) };
};

/**
 * Whether the backend may come to other shares: it remembers the interest of former loan payments, and
 * what was set by hand before the app was opened; and only it can leave nothing of an expense.
 */
export const isForBackendToSay = (
  state: RootState,
  record: TransactionRecord,
  patch: ClassificationPatch,
): boolean => {
  const next = { ...record, ...patch };
  const purpose = purposeOf(next);
  if (!purpose || purpose === purposeOf(record)) return false;
  const share = usualShareOf(next, answersIn(state));
  return (
    share === 0 ||
    (isLoanPayment(next.irs_category) && !record.interest_pct) ||
    (hasBeenSorted(record) && share !== undefined && !leftShares.get(record.id)?.has(purpose))
  );
};
