/*
 * Loads data that the app needs beside the user's records: supported app versions, static data of
 * the tax engine and the screens already visited. Each thunk asks the backend, stores the reply
 * and catches its own failure, so callers need no catch. Failures go to Sentry, except for the
 * version check, which stays silent and is simply repeated by a later call.
 */
import { isFresh } from '@/constants/helpers/timing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { platformName } from '@/platform/device';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAppVersionData } from '@/services/api/device';
import { getTaxEngineStaticData } from '@/services/api/taxEngine';
import { getUserVisitedScreens, postScreenVisited } from '@/services/api/users';
import {
  SET_APP_VERSION_DATA,
  SET_TAX_ENGINE_STATIC_DATA,
  SET_USER_VISITED_SCREEN,
  SET_USER_VISITED_SCREEN_DATA,
  SET_USER_VISITED_SCREEN_FAILED,
  SET_USER_VISITED_SCREEN_PENDING,
} from '@/store/actionTypes';
import type { TaxEngineStaticDataState } from '@/store/slices/taxEngineStaticData';
import type { Action, Thunk } from '@/store/storeRef';

/**
 * 300,000 ms are five minutes.
 */
const VERSION_CHECK_EVERY_MS = 300_000;

const checkAppVersion = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    const { status, data } = await getAppVersionData();
    const versions = data[platformName];
    // Leaves lastCheckedAt as it was, so a reply without versions for this platform does not count
    // as a check and the next call asks again.
    if (status !== 200 || !versions) return;
    dispatch({
      type: SET_APP_VERSION_DATA,
      payload: {
        latestAppVersion: versions.latest_version,
        minimumSupportedAppVersion: versions.minimum_supported_version,
        lastCheckedAt: Date.now(),
      },
    });
  } catch {
    // The next call checks again.
  }
};

export const fetchAppVersionDataIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { lastCheckedAt } = getState().appUpdatePopupStatus;
  // Null stands for no check so far and is sorted out first, so isFresh gets a real time. The
  // check is not awaited; it handles its own errors.
  if (lastCheckedAt === null || !isFresh(lastCheckedAt, VERSION_CHECK_EVERY_MS))
    void dispatch(checkAppVersion());
};

export const setTaxEngineStaticData = (payload: TaxEngineStaticDataState): Action => ({
  type: SET_TAX_ENGINE_STATIC_DATA,
  payload,
});

export const fetchTaxEngineStaticData = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    // Both years come with one request, so they are stored together or, on a failure, not at all.
    const { data } = await getTaxEngineStaticData([APP_CURR_YEAR, APP_PREV_YEAR]);
    dispatch(setTaxEngineStaticData(data));
  } catch (error) {
    captureSentryException(error, 'FetchTaxEngineStaticDataFailed');
  }
};

/**
 * A missing list is stored as an empty one; the default covers undefined but not null.
 */
export const setUserVisitedScreenData = (payload: { screen_name: string }[] = []): Action => ({
  type: SET_USER_VISITED_SCREEN_DATA,
  payload,
});
export const setUserVisitedScreenPending = (): Action => ({
  type: SET_USER_VISITED_SCREEN_PENDING,
});
export const setUserVisitedScreenFailed = (): Action => ({ type: SET_USER_VISITED_SCREEN_FAILED });

export const fetchUserVisitedScreen = (): Thunk<Promise<void>> => async (dispatch) => {
  // Set before the request; afterwards either the data or the failed action follows, so the
  // pending state does not outlast the request.
  dispatch(setUserVisitedScreenPending());
  try {
    const { data } = await getUserVisitedScreens();
    dispatch(setUserVisitedScreenData(data));
  } catch (error) {
    captureSentryException(error, 'fetchUserVisitedScreenFailed');
    dispatch(setUserVisitedScreenFailed());
  }
};

export const postUserVisitedScreenAction =
  (screen_name: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await postScreenVisited({ screen_name });
      // Stored only after the backend has accepted the visit. After a failure the screen stays
      // unmarked in the store.
      dispatch({ type: SET_USER_VISITED_SCREEN, payload: { screenName: screen_name } });
    } catch (error) {
      captureSentryException(error, 'postScreenVisitedFailed');
    }
  };
