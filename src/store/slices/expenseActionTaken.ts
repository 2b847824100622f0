/*
 * Remembers the time of the latest expense action as text. The action carries no time: the reducer
 * asks toTimeText when it handles it. Null means that none was recorded.
 */
import { toTimeText } from '@/constants/helpers/dates';
import { SET_EXPENSE_ACTION_TIME } from '../actionTypes';

export type ExpenseActionTakenState = { latestExpenseActionTime: string | null };

export const initialState: ExpenseActionTakenState = { latestExpenseActionTime: null };

export type ExpenseActionTakenAction = { type: typeof SET_EXPENSE_ACTION_TIME };

export const expenseActionTaken = (
  state = initialState,
  action: ExpenseActionTakenAction,
): ExpenseActionTakenState =>
  action.type === SET_EXPENSE_ACTION_TIME
    ? { ...state, latestExpenseActionTime: toTimeText() }
    : state;
