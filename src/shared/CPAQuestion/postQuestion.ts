import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { CPAQuestionType } from '@/constants/cpa';
import type { TransactionId } from '@/contract/records/transactions';
import { captureSentryException } from '@/services/analytics/sinks';
import { postUserCPAQuery } from '@/services/api/cpa';
import { notifyError } from '@/services/notices';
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
  query: string,
  { expenseIds, continueCPAAction }: AboutExpenses,
) => {
  const { data } = await postUserCPAQuery({
    query,
    txn_ids: expenseIds,
    app_year: getState().appYear,
    type: CPAQuestionType.TXN_RELATED,
  });
  await continueCPAAction({
    ids: expenseIds,
    action: SWIPE_ACTIONS.cpa,
    showCpaQuestion: false,
    ActionType: EXPENSE_ACTION_TYPES.button,
    queryId: typeof data === 'number' ? data : data.id,
  });
};

export const reportFailedQuestion = (error: unknown, errorName = 'postUserCPAQuery') => {
  captureSentryException(error, errorName);
  notifyError('Your question could not be sent. Please try again.');
};
