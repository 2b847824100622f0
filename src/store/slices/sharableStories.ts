/*
 * Holds the stories that can be shared, together with their loading status. Storing a list also
 * marks it as succeeded, so no separate status action is needed after a load.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { SharableStory } from '@/contract/records/sharableStories';
import * as types from '../actionTypes';

export type SharableStoriesState = { stories: SharableStory[]; status: ReduxStatus };

export const initialState: SharableStoriesState = { stories: [], status: REDUX_STATUS.IDLE };

export type SharableStoriesAction =
  | { type: typeof types.SET_SHARABLE_STORIES; payload: SharableStory[] }
  | { type: typeof types.SET_SHARABLE_STORIES_LOADING_STATE; payload: ReduxStatus };

export const sharableStories = (
  state: SharableStoriesState = initialState,
  action: SharableStoriesAction,
): SharableStoriesState => {
  switch (action.type) {
    case types.SET_SHARABLE_STORIES:
      return { stories: action.payload, status: REDUX_STATUS.SUCCEEDED };
    case types.SET_SHARABLE_STORIES_LOADING_STATE:
      // The list survives a status change, so stories already loaded stay available during a
      // reload or after a failure.
      return { ...state, status: action.payload };
    default:
      return state;
  }
};
