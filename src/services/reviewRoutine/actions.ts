import { shallowEqual } from 'react-redux';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { captureSentryException } from '@/services/analytics/sinks';
import { getReminder } from '@/services/api/reminders';
import {
  ADD_MANAGE_REMINDER,
  DELETE_MANAGE_REMINDER,
  SET_MANAGE_REMINDER_REDUX_STATUS,
} from '@/store/actionTypes';
import type { Action, GetState, Thunk } from '@/store/storeRef';
import type { ExpenseReminderForm } from './routine';
import { formatManageReminderDBResponseToUILogic } from './serverFormat';

export const addManageReminderAction = (payload: ExpenseReminderForm): Action => ({
  type: ADD_MANAGE_REMINDER,
  payload,
});

export const deleteManageReminderAction = (): Action => ({ type: DELETE_MANAGE_REMINDER });

const setStatus = (payload: ReduxStatus): Action => ({
  type: SET_MANAGE_REMINDER_REDUX_STATUS,
  payload,
});

const stored = (getState: GetState) => {
  const { status, ...routine } = getState().manageReminder;
  return routine;
};

/**
 * Another device may have changed or deleted the routine. The home waits for "succeeded": so it
 * waits only while none is known, and a failure ends in it too.
 */
export const fetchUserExpenseReminders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const before = stored(getState);
  dispatch(setStatus(before.around ? REDUX_STATUS.SUCCEEDED : REDUX_STATUS.PENDING));
  try {
    const { data } = await getReminder();
    const routine = data?.habit ? formatManageReminderDBResponseToUILogic(data) : undefined;
    // What the person has done meanwhile is newer.
    if (shallowEqual(before, stored(getState)))
      dispatch(routine ? addManageReminderAction(routine) : deleteManageReminderAction());
  } catch (error) {
    captureSentryException(error, 'fetchUserExpenseRemindersError');
  }
  dispatch(setStatus(REDUX_STATUS.SUCCEEDED));
};
