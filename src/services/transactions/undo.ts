import { type Bucket, EXPENSE_ACTION_TYPES, EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import { CPAQuestionStatus } from '@/constants/cpa';
import type {
  ClassificationPatch,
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
import {
  getClearedCategory,
  isSharedWithPrivateLife,
  updateDeposit,
  writeExpenseValues,
} from './changes';
import { getExpensesByIds } from './selectors';

/**
 * Called right after the action that the entry takes back. Expenses that came from several piles
 * need `buckets`, by id, to return each to its own.
 */
export const pushUndoStack =
  (
    ids: TransactionId[],
    prevData: UndoStackEntry['prevData'],
    buckets?: ReadonlyMap<TransactionId, Bucket>,
  ): Thunk<void> =>
  (dispatch, getState) => {
    const own = Object.fromEntries(
      getExpensesByIds(getState(), ids).map(({ id, irs_category, biz_usage_pct }) => {
        const bucket = buckets?.get(id);
        const category = irs_category || getClearedCategory(id);
        return [id, { irs_category: category, biz_usage_pct, ...(bucket && { bucket }) }];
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

type OwnValues = NonNullable<UndoStackEntry['own']>[TransactionId];

/** What the expense alone has to get back: a category that it lost, a share that was filled in. */
const missingFrom = (record: TransactionRecord, own: OwnValues): ClassificationPatch => {
  const category = record.irs_category || own.irs_category;
  const patch: ClassificationPatch = {};
  if (category && !record.irs_category) patch.irs_category = category;
  const ownShare = own.biz_usage_pct ?? null;
  if (isSharedWithPrivateLife(category) && ownShare !== (record.biz_usage_pct ?? null))
    patch.biz_usage_pct = ownShare;
  return patch;
};

/** The entry as changes, each for all the expenses that get the same values. */
const changesOf = ({ ids, prevData, own = {} }: UndoStackEntry, records: TransactionRecord[]) => {
  const recordOf = new Map(records.map((record) => [record.id, record]));
  const groups = new Map<string, { ids: TransactionId[]; patch: ClassificationPatch }>();
  for (const id of ids) {
    const record = recordOf.get(id);
    const missing = record && own[id] ? missingFrom(record, own[id]) : {};
    const bucket = own[id]?.bucket;
    const patch = { ...missing, ...prevData, ...(bucket && { bucket }) };
    const key = JSON.stringify(patch);
    const group = groups.get(key);
    if (group) group.ids.push(id);
    else groups.set(key, { ids: [id], patch });
  }
  return [...groups.values()];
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
