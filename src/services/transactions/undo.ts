import { type Bucket, EXPENSE_ACTION_TYPES, EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import { CPAQuestionStatus } from '@/constants/cpa';
import type {
  TransactionId,
  TransactionRecord,
  UndoStackEntry,
} from '@/contract/records/transactions';
import { logDepositActionEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateCpaQueryState } from '@/services/api/cpa';
import {
  POP_UNDO_STACK_CARD,
  POP_UNDO_STACK_CARD_DEPOSIT,
  PUSH_UNDO_STACK_CARD,
  PUSH_UNDO_STACK_CARD_DEPOSIT,
  RESET_UNDO_STACK_CARD,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

import { findOpenChange } from './changeJournal';
import { updateDeposit, writeExpenseValues } from './changes';
import { groupPatches } from './groupedPatches';
import { getExpensesByIds } from './selectors';

type Before = {
  /** The records as they were; needed when the action has changed their category. */
  records?: readonly TransactionRecord[];
  /** By id, to return expenses that came from several piles each to its own. */
  buckets?: ReadonlyMap<TransactionId, Bucket>;
};

/** Nothing when the category is the one before, or the expense had none. */
const categoryToBringBack = (
  { irs_category: now }: TransactionRecord,
  before: TransactionRecord | undefined,
) => {
  if (!before?.irs_category || before.irs_category === now) return undefined;
  const { irs_category, l2 = null, biz_usage_pct = null, interest_pct = null } = before;
  return { now: now || null, before: { irs_category, l2, biz_usage_pct, interest_pct } };
};

/** Called right after the action that the entry takes back. */
export const pushUndoStack =
  (
    ids: TransactionId[],
    prevData: UndoStackEntry['prevData'],
    { records = [], buckets }: Before = {},
  ): Thunk<void> =>
  (dispatch, getState) => {
    const recordsBefore = new Map(records.map((record) => [record.id, record]));
    const own = Object.fromEntries(
      getExpensesByIds(getState(), ids).map((record) => {
        const bucket = buckets?.get(record.id);
        const category = categoryToBringBack(record, recordsBefore.get(record.id));
        return [record.id, { ...(bucket && { bucket }), ...(category && { category }) }];
      }),
    );
    // A split is no such change: the backend has accepted it before it shows.
    const change = prevData.child_expense_ids ? undefined : findOpenChange(ids);
    dispatch({ type: PUSH_UNDO_STACK_CARD, ids, prevData, own, change });
  };

export const pushUndoStackDeposit = (
  ids: TransactionId[],
  prevData: UndoStackEntry['prevData'],
): Action => ({
  type: PUSH_UNDO_STACK_CARD_DEPOSIT,
  ids,
  prevData,
  change: findOpenChange(ids),
});

export const resetUndoStack = (): Action => ({ type: RESET_UNDO_STACK_CARD });

/** The entry as changes, each for all the expenses that get the same values. */
const changesOf = ({ ids, prevData, own = {} }: UndoStackEntry, records: TransactionRecord[]) => {
  const recordOf = new Map(records.map((record) => [record.id, record]));
  return groupPatches(
    ids.map((id) => {
      const { bucket, category } = own[id] ?? {};
      // Whoever has given it another one since keeps that.
      const isUntouched = category && (recordOf.get(id)?.irs_category || null) === category.now;
      return [id, { ...(isUntouched && category.before), ...prevData, ...(bucket && { bucket }) }];
    }),
  );
};

const ignoreQuestion = async (id: number) => {
  try {
    await updateCpaQueryState({ id }, { state: CPAQuestionStatus.IGNORE });
  } catch (error) {
    captureSentryException(error, 'faultOnQuestionStateChange');
  }
};

export const popUndoStack =
  (screen?: string, _interface = ''): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const entry = getState().transactionsData.undoCardStack.at(-1);
    if (!entry) return;
    if (screen) {
      logExpenseActionEvent({
        action: EXPENSE_LOG_ACTIONS.Undo,
        screen,
        expenseIds: entry.ids,
        _interface,
        ActionType: EXPENSE_ACTION_TYPES.button,
      });
    }
    if (entry.prevData.queryId) void ignoreQuestion(entry.prevData.queryId);
    for (const { ids, patch } of changesOf(entry, getExpensesByIds(getState(), entry.ids)))
      void dispatch(writeExpenseValues(ids, patch));
    dispatch({ type: POP_UNDO_STACK_CARD });
  };

export const popUndoStackDeposit = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const entry = getState().transactionsData.undoDepositCardStack.at(-1);
  if (!entry) return;
  void dispatch(updateDeposit(entry.ids, entry.prevData));
  dispatch({ type: POP_UNDO_STACK_CARD_DEPOSIT });
  logDepositActionEvent({
    action: EXPENSE_LOG_ACTIONS.Undo,
    screen: 'deposit_card_view',
    ActionType: EXPENSE_ACTION_TYPES.button,
    depositIds: entry.ids,
  });
};

/** An undo of its own takes the entry of the same deposits away, or they would be reverted twice. */
export const takeBackDeposits =
  (ids: TransactionId[], prevData: UndoStackEntry['prevData']): Thunk<void> =>
  (dispatch, getState) => {
    void dispatch(updateDeposit(ids, prevData));
    const newest = getState().transactionsData.undoDepositCardStack.at(-1);
    if (newest?.ids.length === ids.length && newest.ids.every((id) => ids.includes(id)))
      dispatch({ type: POP_UNDO_STACK_CARD_DEPOSIT });
  };
