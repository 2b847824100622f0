/*
 * Remembers the supported and latest app versions and the time of the last check. The payload is
 * merged, so fields it leaves out keep their values; null means not known yet.
 */
import { SET_APP_VERSION_DATA } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type AppUpdatePopupStatusState = {
  minimumSupportedAppVersion: string | null;
  latestAppVersion: string | null;
  /** Milliseconds since the epoch of the last successful check. */
  lastCheckedAt: number | null;
};

export const initialState: AppUpdatePopupStatusState = {
  minimumSupportedAppVersion: null,
  latestAppVersion: null,
  lastCheckedAt: null,
};

export const appUpdatePopupStatus = (
  state = initialState,
  action: Action,
): AppUpdatePopupStatusState =>
  action.type === SET_APP_VERSION_DATA ? { ...state, ...action.payload } : state;
