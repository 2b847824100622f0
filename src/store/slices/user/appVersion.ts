import { SET_APP_VERSION } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

/** The label of the installed over-the-air update, 0 without one. */
export type AppVersionState = string | number;

export const initialState: AppVersionState = 0;

export const appVersion = (
  state: AppVersionState = initialState,
  action: Action,
): AppVersionState => (action.type === SET_APP_VERSION ? action.payload : state);
