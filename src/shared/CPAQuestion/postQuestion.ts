/*
 * Sends a question about chosen expenses and hands the id of the new question to the caller's
 * follow-up, or reports an attempt that failed. Both functions work on the same submission: one
 * sends through it, the other asks it to explain the failure. Sending catches nothing itself, so
 * its caller has to catch the error and pass it on for reporting.
 */
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { CPAQuestionType } from '@/constants/cpa';
import type { TransactionId } from '@/contract/records/transactions';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import type { QuestionSubmission } from '@/services/submissions/kinds';
import { getState } from '@/store/storeRef';

export type AskedQuestion = {
  ids: TransactionId[];
  action: typeof SWIPE_ACTIONS.cpa;
  showCpaQuestion: false;
  ActionType: typeof EXPENSE_ACTION_TYPES.button;
  queryId: number;
};

export type AboutExpenses = {
  expenseIds: TransactionId[];
  continueCPAAction: (question: AskedQuestion) => unknown;
};

export const postAboutExpenses = async (
  submission: QuestionSubmission,
  query: string,
  { expenseIds, continueCPAAction }: AboutExpenses,
) => {
  const { id } = await submission.send({
    query,
    txn_ids: expenseIds,
    app_year: getState().appYear,
    type: CPAQuestionType.TXN_RELATED,
  });
  // Runs after the reply because it needs the id; a rejected send skips it. Awaiting it makes a
  // failed follow-up reject this promise as well.
  await continueCPAAction({
    ids: expenseIds,
    action: SWIPE_ACTIONS.cpa,
    showCpaQuestion: false,
    ActionType: EXPENSE_ACTION_TYPES.button,
    queryId: id,
  });
};

export const reportFailedQuestion = (
  submission: QuestionSubmission,
  error: unknown,
  errorName = 'postUserCPAQuery',
) => {
  captureSentryException(error, errorName);
  notifyError(submission.explain('Your question could not be sent. Please try again.'));
};
