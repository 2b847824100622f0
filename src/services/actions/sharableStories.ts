/*
 * Loads the sharable stories into the store and skips the request when they are already there or
 * on their way. The guarded entry marks the slice as pending and starts the fetch, which ends by
 * storing either the list or a bare status. Both steps meet in the `sharableStories` slice: the
 * guard reads its list and its status.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { captureSentryException } from '@/services/analytics/sinks';
import { currentLogoutCount } from '@/services/api/logoutCount';
import { getSharableStories } from '@/services/api/transactions';
import { SET_SHARABLE_STORIES, SET_SHARABLE_STORIES_LOADING_STATE } from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

const { PENDING, SUCCEEDED } = REDUX_STATUS;

const setStatus = (payload: ReduxStatus): Action => ({
  type: SET_SHARABLE_STORIES_LOADING_STATE,
  payload,
});

/** Screens do without stories, so a failure also ends in "succeeded". */
export const fetchSharableStories = (): Thunk<Promise<void>> => async (dispatch) => {
  // Taken before the request, so the error branch can tell whether somebody signed out while it
  // was running.
  const session = currentLogoutCount();
  try {
    const stories = (await getSharableStories()).data.stories;
    // A missing, malformed or empty list ends in the bare status, so the list action carries at
    // least one story.
    const hasStories = Array.isArray(stories) && stories.length > 0;
    dispatch(hasStories ? { type: SET_SHARABLE_STORIES, payload: stories } : setStatus(SUCCEEDED));
  } catch (error) {
    // "succeeded" would keep the next person from loading theirs.
    if (session !== currentLogoutCount()) return;
    const e = getNonSensitiveErrStringForLogging(error);
    captureSentryException(error, 'SharableStoryError', { e });
    dispatch(setStatus(SUCCEEDED));
  }
};

export const fetchSharableStoriesIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { stories, status } = getState().sharableStories;
  if (stories.length > 0 || status === PENDING || status === SUCCEEDED) return;
  // Set before the request starts, so a second call made meanwhile returns at the guard above.
  dispatch(setStatus(PENDING));
  void dispatch(fetchSharableStories());
};
