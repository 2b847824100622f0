/*
 * Records when the user last acted on an expense. The time is taken from toTimeText() as the
 * action is reduced, not from its payload; null means no action yet.
 */
import { toTimeText } from '@/constants/helpers/dates';
import { SET_EXPENSE_ACTION_TIME } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type ExpenseActionTakenState = { latestExpenseActionTime: string | null };

export const initialState: ExpenseActionTakenState = { latestExpenseActionTime: null };

export const expenseActionTaken = (
  state = initialState,
  action: Action,
): ExpenseActionTakenState =>
  action.type === SET_EXPENSE_ACTION_TIME
    ? { ...state, latestExpenseActionTime: toTimeText() }
    : state;
