import { SET_APP_VERSION } from '../actionTypes';

/** The label of the installed over-the-air update, 0 without one. */
export type AppVersionState = string | number;

export const initialState: AppVersionState = 0;

export type AppVersionAction = { type: typeof SET_APP_VERSION; payload: AppVersionState };

export const appVersion = (
  state: AppVersionState = initialState,
  action: AppVersionAction,
): AppVersionState => (action.type === SET_APP_VERSION ? action.payload : state);
