import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { captureSentryException } from '@/services/analytics/sinks';
import { getReminder } from '@/services/api/reminders';
import {
  ADD_MANAGE_REMINDER,
  DELETE_MANAGE_REMINDER,
  SET_MANAGE_REMINDER_REDUX_STATUS,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';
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

/** The home waits for "succeeded", so a failure ends in it too. */
export const fetchUserExpenseReminders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { around, status } = getState().manageReminder;
  if (around) {
    // Saved while it was being fetched.
    if (status === REDUX_STATUS.PENDING) dispatch(setStatus(REDUX_STATUS.SUCCEEDED));
    return;
  }
  dispatch(setStatus(REDUX_STATUS.PENDING));
  try {
    const { data } = await getReminder();
    // What the person has committed to meanwhile is newer.
    if (data.habit && !getState().manageReminder.around)
      dispatch(addManageReminderAction(formatManageReminderDBResponseToUILogic(data)));
  } catch (error) {
    captureSentryException(error, 'fetchUserExpenseRemindersError');
  }
  dispatch(setStatus(REDUX_STATUS.SUCCEEDED));
};
