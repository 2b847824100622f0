/*
 * Tracks the names of visited screens as a set, together with the load status of the list behind
 * it. A loaded list replaces the set, while a single visit is added to a copy, so the earlier
 * state object is never mutated.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/classification';
import {
  SET_USER_VISITED_SCREEN,
  SET_USER_VISITED_SCREEN_DATA,
  SET_USER_VISITED_SCREEN_FAILED,
  SET_USER_VISITED_SCREEN_PENDING,
} from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type UserVisitedScreensState = { data: ReadonlySet<string>; status: ReduxStatus };

export const initialState: UserVisitedScreensState = { data: new Set(), status: REDUX_STATUS.IDLE };

const namesOf = (visits: { screen_name: string }[]) =>
  new Set(visits.map(({ screen_name }) => screen_name));

export const userVisitedScreens = (
  state = initialState,
  action: Action,
): UserVisitedScreensState => {
  switch (action.type) {
    case SET_USER_VISITED_SCREEN_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_USER_VISITED_SCREEN_DATA:
      return { data: namesOf(action.payload), status: REDUX_STATUS.SUCCEEDED };
    case SET_USER_VISITED_SCREEN:
      return { ...state, data: new Set([...state.data, action.payload.screenName]) };
    case SET_USER_VISITED_SCREEN_FAILED:
      // The names known so far stay, so a failed load takes no visit away.
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
