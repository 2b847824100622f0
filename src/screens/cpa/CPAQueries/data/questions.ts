import { BUCKET } from '@/constants/classification';
import { CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import type { CpaMessage, CpaQuery } from '@/contract/records/cpa';
import type { TransactionRecord } from '@/contract/records/transactions';
import { filterExpensesByTaxIds } from '@/services/transactions/selectors';

/** A question that the backend knows. */
export type StoredQuestion = CpaQuery & { id: number };

const { ALL, UNREAD, RESOLVED, RESOLVED_N_UNREAD, PENDING_ACTION, AWAITING_RESPONSE } =
  CPAQuestionStatus;

export const isUnread = ({ status }: Pick<CpaQuery, 'status'>) =>
  status === UNREAD || status === RESOLVED_N_UNREAD;

export const setFilteredListAccToCpaType = (questions: CpaQuery[], type: string | null) =>
  type ? questions.filter((question) => question.type === type) : questions;

const passesFilter = (question: CpaQuery, filter: string) => {
  if (filter === ALL) return true;
  return filter === UNREAD ? isUnread(question) : question.status === filter;
};

export const isTxnRelated = ({ type }: CpaQuery) => type === CPAQuestionType.TXN_RELATED;

export const findQuestion = (questions: readonly CpaQuery[], id: number | undefined) =>
  questions.find((question): question is StoredQuestion => question.id === id && id !== undefined);

type Expenses = readonly TransactionRecord[] | null | undefined;
const NONE: TransactionRecord[] = [];

/** The expenses that a question is about, in the order of the year's expenses. */
export const getGroupExpenses = (
  expenses: Expenses,
  question: CpaQuery | undefined,
): TransactionRecord[] =>
  expenses && question && isTxnRelated(question) && question.txn_ids?.length
    ? filterExpensesByTaxIds(expenses, question.txn_ids)
    : NONE;

export const getTotalAmount = (expenses: readonly TransactionRecord[]) =>
  expenses.reduce((total, { current_amount }) => total + current_amount, 0);

/** How many still wait for the decision that the CPA was asked about. */
export const getPendingExpenses = (expenses: readonly TransactionRecord[]) =>
  expenses.filter(({ bucket }) => bucket === BUCKET.CPA).length;

/** The text on a group with expenses to decide. */
export const getPendingText = (pending: number) =>
  `${pending} ${pending > 1 ? 'EXPENSES' : 'EXPENSE'} TO REVIEW`;

/** All expenses of the group are decided. A reopened question is closed by hand. */
export const isReadyToResolve = (question: CpaQuery, group: readonly TransactionRecord[]) =>
  group.length > 0 &&
  getPendingExpenses(group) === 0 &&
  !question.is_reopened &&
  question.status !== RESOLVED &&
  // Marking it as read comes first, and would open it again.
  !isUnread(question);

/** Whether nothing about an expense is open; an answer that nobody has read leaves it open. */
export const isReviewDone = (questions: readonly CpaQuery[], expenses: Expenses) =>
  questions
    .filter(isTxnRelated)
    .every(
      (question) =>
        question.status === RESOLVED &&
        expenses &&
        getPendingExpenses(getGroupExpenses(expenses, question)) === 0,
    );

type Selection = { type: string | null; filter: string; expenses: Expenses };

/** A question about expenses says nothing as long as the year has none. */
export const getShownQuestions = (
  questions: readonly CpaQuery[],
  { type, filter, expenses }: Selection,
) =>
  questions.filter(
    (question): question is StoredQuestion =>
      question.id !== null &&
      (!type || question.type === type) &&
      passesFilter(question, filter) &&
      (!isTxnRelated(question) || Boolean(expenses?.length)),
  );

export const countByStatus = (questions: readonly CpaQuery[]) => {
  const count = (status: string) => questions.filter((one) => one.status === status).length;
  return {
    pendingAction: count(PENDING_ACTION),
    awaitingCpaResponse: count(AWAITING_RESPONSE),
    unread: count(UNREAD),
    resolved: count(RESOLVED),
    resolvedNunread: count(RESOLVED_N_UNREAD),
  };
};

/** The status of a question that is open again: whose turn it is. */
export const getOpenStatus = (messages: readonly CpaMessage[] = []) => {
  const latest = messages.slice(-2);
  return messages.length > 1 && latest.some(({ author_type }) => author_type === 'CPA')
    ? PENDING_ACTION
    : AWAITING_RESPONSE;
};
