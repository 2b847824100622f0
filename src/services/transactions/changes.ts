import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';
import { usualShareOf } from '@/contract/shares';
import { logDepositActionEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { withdrawUndo } from '@/services/notices';
import type { Thunk } from '@/store/storeRef';

import { makeChange } from './changeJournal';
import { groupPatches } from './groupedPatches';
import { refreshTransactions } from './loads';
import { answersIn, isForBackendToSay, rememberLeftShares, withMovedShares } from './movedShares';
import { getDepositPatch, getExpensePatch } from './records';
import { getDepositYear, getExpensesByIds } from './selectors';
import { compareWithSuggestions } from './suggestions';

type OnFailed = (error: unknown) => void;

/** Writes exactly these values, as updateExpense does, but moves no shares along. */
export const writeExpenseValues =
  (
    ids: TransactionId[],
    patch: ClassificationPatch,
    onUpdated?: () => void,
    onFailed?: OnFailed,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { appYear } = getState();
    const records = getExpensesByIds(getState(), ids);
    dispatch(compareWithSuggestions(records, patch.classification_status));
    rememberLeftShares(getState(), records, patch);
    makeChange({ kind: 'expense', appYear, ids, patch }, { onSaved: onUpdated, onFailed });
  };

/**
 * Changes expenses; a new category or detail brings the business share that the tax profile names for
 * it. Resolves when the store is changed. `onUpdated` is called once the backend has the change. When
 * it refuses, the old values come back and `onFailed` is called; without one a toast tells the user.
 */
export const updateExpense =
  (
    ids: TransactionId[],
    patch_data: ClassificationPatch,
    onUpdated?: () => void,
    onFailed?: OnFailed,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (!patch_data.irs_category && !patch_data.l2)
      return dispatch(writeExpenseValues(ids, patch_data, onUpdated, onFailed));

    const records = new Map(getExpensesByIds(state, ids).map((record) => [record.id, record]));
    const isOpen = [...records.values()].some((one) => isForBackendToSay(state, one, patch_data));
    const groups = groupPatches(
      ids.map((id) => {
        const record = records.get(id);
        return [id, record ? withMovedShares(state, record, patch_data) : patch_data];
      }),
    );
    let unsaved = groups.length;
    const onGroupSaved = () => {
      unsaved -= 1;
      if (unsaved > 0) return;
      if (isOpen) void dispatch(refreshTransactions());
      onUpdated?.();
    };
    for (const group of groups)
      void dispatch(writeExpenseValues(group.ids, group.patch, onGroupSaved, onFailed));
  };

/**
 * For expenses about whose share somebody was just asked: the answer takes the place of what had been
 * set on them by hand.
 */
export const applyAnsweredShare =
  (ids: TransactionId[]): Thunk<void> =>
  (dispatch, getState) => {
    const shares = getExpensesByIds(getState(), ids).flatMap((record) => {
      const biz_usage_pct = usualShareOf(record, answersIn(getState()));
      return biz_usage_pct ? [[record.id, { biz_usage_pct }] as const] : [];
    });
    for (const group of groupPatches(shares))
      void dispatch(writeExpenseValues(group.ids, group.patch));
  };

/** As updateExpense, for deposits, which all have to be of one year. */
export const updateDeposit =
  (
    ids: TransactionId[],
    patch_data: ClassificationPatch,
    onUpdated?: () => void,
    onFailed?: OnFailed,
  ): Thunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const appYear = getDepositYear(getState(), ids[0]);
    makeChange(
      { kind: 'deposit', appYear, ids, patch: patch_data },
      { onSaved: onUpdated, onFailed },
    );
  };

const LOG_NAMES = new Map<string, { one: string; many: string }>([
  [SWIPE_ACTIONS.accept, { one: EXPENSE_LOG_ACTIONS.Accept, many: EXPENSE_LOG_ACTIONS.BulkAccept }],
  [SWIPE_ACTIONS.reject, { one: EXPENSE_LOG_ACTIONS.Reject, many: EXPENSE_LOG_ACTIONS.BulkReject }],
  [SWIPE_ACTIONS.later, { one: EXPENSE_LOG_ACTIONS.Later, many: EXPENSE_LOG_ACTIONS.BulkLater }],
  [SWIPE_ACTIONS.cpa, { one: EXPENSE_LOG_ACTIONS.CPA, many: EXPENSE_LOG_ACTIONS.BulkCPA }],
]);

type ActionOrigin = { action: string; screen?: string; _interface?: string; ActionType?: string };

export const classifyExpense =
  ({
    action,
    expenseIds,
    screen,
    _interface = '',
    ActionType = '',
    afterListActionChange,
    onFailed,
  }: ActionOrigin & {
    expenseIds: TransactionId[];
    afterListActionChange?: (() => void) | null;
    onFailed?: OnFailed;
  }): Thunk<Promise<void>> =>
  (dispatch) => {
    const name = LOG_NAMES.get(action)?.[expenseIds.length > 1 ? 'many' : 'one'] ?? '';
    withdrawUndo();
    // Before the change, so that the event tells what the expense was.
    logExpenseActionEvent({ action: name, _interface, screen, ActionType, expenseIds });
    const onUpdated = afterListActionChange ?? undefined;
    return dispatch(updateExpense(expenseIds, getExpensePatch(action), onUpdated, onFailed));
  };

export const classifyDeposit =
  ({
    action,
    depositIds,
    screen,
    _interface = '',
    ActionType = '',
    onFailed,
  }: ActionOrigin & { depositIds: TransactionId[]; onFailed?: OnFailed }): Thunk<Promise<void>> =>
  (dispatch) => {
    withdrawUndo();
    logDepositActionEvent({ action, _interface, screen, ActionType, depositIds });
    return dispatch(updateDeposit(depositIds, getDepositPatch(action), undefined, onFailed));
  };
