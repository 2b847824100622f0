import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { logDepositActionEvent, logExpenseActionEvent } from '@/services/analytics/events';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import type { Thunk } from '@/store/storeRef';

import { makeChange } from './changeJournal';
import { getDepositPatch, getExpensePatch } from './records';
import { getDepositYear, getExpensesByIds } from './selectors';
import { compareWithSuggestions } from './suggestions';

type OnFailed = (error: unknown) => void;

const QUESTION_OF_CATEGORY = new Map<string, number>([
  [EXPENSE_CATEGORIES_V3.Phone, TAX_PROFILE_QUESTIONS.PHONE_PCT],
  [EXPENSE_CATEGORIES_V3.Internet, TAX_PROFILE_QUESTIONS.INTERNET_PCT],
]);

/** Whether the tax profile says how much of the category is business. */
export const isSharedWithPrivateLife = (irsCategory?: string | null) =>
  QUESTION_OF_CATEGORY.has(irsCategory ?? '');

const withBusinessUse = (state: RootState, patch: ClassificationPatch): ClassificationPatch => {
  const question = QUESTION_OF_CATEGORY.get(patch.irs_category ?? '');
  if (question === undefined) return patch;
  const { answer } = getCurrentAppYearTaxProfileQuestionDetails(state, question);
  return Number(answer) > 0 ? { ...patch, biz_usage_pct: Number(answer) } : patch;
};

const clearedCategories = new Map<TransactionId, string>();

/** The IRS category that the latest change of the expense took away. */
export const getClearedCategory = (id: TransactionId) => clearedCategories.get(id);

const rememberClearedCategories = (records: TransactionRecord[], patch: ClassificationPatch) => {
  const clears = Object.hasOwn(patch, 'irs_category') && !patch.irs_category;
  for (const { id, irs_category } of records) {
    if (clears && irs_category) clearedCategories.set(id, irs_category);
    else clearedCategories.delete(id);
  }
};

/** Writes exactly these values, as updateExpense does, but without filling in a business share. */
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
    rememberClearedCategories(records, patch);
    makeChange({ kind: 'expense', appYear, ids, patch }, { onSaved: onUpdated, onFailed });
  };

/**
 * Changes expenses; a category that is shared with private life brings the share that the tax
 * profile names. Resolves when the store is changed. `onUpdated` is called once the backend has the
 * change. When it refuses, the old values come back and `onFailed` is called; without one a toast
 * tells the user.
 */
export const updateExpense =
  (
    ids: TransactionId[],
    patch_data: ClassificationPatch,
    onUpdated?: () => void,
    onFailed?: OnFailed,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) =>
    dispatch(writeExpenseValues(ids, withBusinessUse(getState(), patch_data), onUpdated, onFailed));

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
    logDepositActionEvent({ action, _interface, screen, ActionType, depositIds });
    return dispatch(updateDeposit(depositIds, getDepositPatch(action), undefined, onFailed));
  };
