import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import * as types from '../actionTypes';

/** The reminder to review expenses, in the shape of its form. */
export type ManageReminderState = {
  frequency: string;
  /** The habit after which the user reviews; empty while no reminder is set. */
  after: string;
  /** A weekday, or the monthly choice as JSON. */
  on: string;
  /** Only its hour and minute in UTC count. A text after a restart of the app. */
  around?: Date | string;
  status: ReduxStatus;
};

/** "succeeded" at rest: the home screen waits for it, and most users never set a reminder. */
export const initialState: ManageReminderState = {
  frequency: 'weekly',
  after: '',
  on: '',
  status: REDUX_STATUS.SUCCEEDED,
};

export type ManageReminderAction =
  | { type: typeof types.ADD_MANAGE_REMINDER; payload: Omit<ManageReminderState, 'status'> }
  | { type: typeof types.DELETE_MANAGE_REMINDER }
  | { type: typeof types.SET_MANAGE_REMINDER_REDUX_STATUS; payload: ReduxStatus };

export const manageReminder = (
  state: ManageReminderState = initialState,
  action: ManageReminderAction,
): ManageReminderState => {
  switch (action.type) {
    case types.ADD_MANAGE_REMINDER:
      return { ...action.payload, status: REDUX_STATUS.SUCCEEDED };
    case types.DELETE_MANAGE_REMINDER:
      return initialState;
    case types.SET_MANAGE_REMINDER_REDUX_STATUS:
      return { ...state, status: action.payload };
    default:
      return state;
  }
};
