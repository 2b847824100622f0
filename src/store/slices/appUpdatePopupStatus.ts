/*
 * Remembers the supported and latest app versions and when they were checked; null means not known
 * yet.
 */
import { SET_APP_VERSION_DATA } from '../actionTypes';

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

export type AppUpdatePopupStatusAction = {
  type: typeof SET_APP_VERSION_DATA;
  /**
   * Absent keys keep their stored value, so a payload with lastCheckedAt alone leaves both
   * versions. A key present as undefined would overwrite.
   */
  payload: Partial<AppUpdatePopupStatusState>;
};

export const appUpdatePopupStatus = (
  state = initialState,
  action: AppUpdatePopupStatusAction,
): AppUpdatePopupStatusState =>
  action.type === SET_APP_VERSION_DATA ? { ...state, ...action.payload } : state;
