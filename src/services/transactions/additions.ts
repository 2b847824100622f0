import type {
  ManualTransactionRequest,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { submitTransaction, type TransactionSubmission } from '@/services/submissions/kinds';
import {
  ADD_MANUAL_EXPENSE_TO_TXNS,
  EXPENSES_UPDATED,
  INCOME_ADDED,
  INCREASE_MERCHANT_CPA_QUESTION_POP_UP,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

import { noteSaved } from './changeJournal';
import { timeOfDecision } from './decisionTimes';
import { transformTxnIfIncome } from './records';
import { noteSavedDecision } from './savedDecisions';
import { setItemizedObsolete, setTxnTotalSummaryObsolete } from './statuses';

/** The backend has made the parts; the store follows. */
export const postExpenseSplitAction =
  ({
    parentExpenseId,
    childExpenses,
  }: {
    parentExpenseId: TransactionId;
    childExpenses: TransactionRecord[];
  }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { appYear } = getState();
    const ids = [parentExpenseId];
    const patch = { child_expense_ids: childExpenses.map(({ id }) => id) };
    noteSaved(() =>
      dispatch({
        type: EXPENSES_UPDATED,
        ids,
        updatedData: patch,
        appYear,
        newExpenses: childExpenses,
      }),
    );
    // The end of an earlier split may still wait for a connection.
    await noteSavedDecision({ madeAt: timeOfDecision(), ids, patch });
  };

export const addManualExpense =
  (expense: TransactionRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const currentYear = Number(expense.txn_date.slice(0, 4));
    noteSaved(() => {
      const expenses = getState().transactionsData.allYearsExpenses[currentYear] ?? [];
      if (!expenses.some(({ id }) => id === expense.id))
        dispatch({ type: ADD_MANUAL_EXPENSE_TO_TXNS, currentYear, expense });
    });
  };

/** Never rejects: gives the new expense, or null when the backend did not take it. */
export const requestPostManualRent =
  (
    request: ManualTransactionRequest,
    submission: TransactionSubmission = submitTransaction(),
  ): Thunk<Promise<TransactionRecord | null>> =>
  async (dispatch) => {
    try {
      const expense = await submission.send(request);
      await dispatch(addManualExpense(expense));
      dispatch(setTxnTotalSummaryObsolete());
      dispatch(setItemizedObsolete());
      return expense;
    } catch {
      return null;
    }
  };

export const incomeAdded =
  (currentYear: number, data: TransactionRecord): Thunk<void> =>
  (dispatch) =>
    noteSaved(() => dispatch({ type: INCOME_ADDED, currentYear, data }));

/** As requestPostManualRent, for income. */
export const requestPostIncome =
  (
    request: ManualTransactionRequest,
    submission: TransactionSubmission = submitTransaction(),
  ): Thunk<Promise<TransactionRecord | null>> =>
  async (dispatch) => {
    try {
      const income = transformTxnIfIncome(await submission.send(request));
      dispatch(incomeAdded(Number(income.txn_date.slice(0, 4)), income));
      dispatch(setTxnTotalSummaryObsolete());
      return income;
    } catch {
      return null;
    }
  };

export const increaseMerchantForCPAPopUpOverlay = (merchantName: string): Action => ({
  type: INCREASE_MERCHANT_CPA_QUESTION_POP_UP,
  merchantName,
});
