/*
 * Reduces the loading of visited screens and single new visits to one set of names with a status.
 * Pending and failed change the status alone, so the names already known remain readable during a
 * reload and after an error.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import {
  SET_USER_VISITED_SCREEN,
  SET_USER_VISITED_SCREEN_DATA,
  SET_USER_VISITED_SCREEN_FAILED,
  SET_USER_VISITED_SCREEN_PENDING,
} from '../actionTypes';

export type UserVisitedScreensState = { data: ReadonlySet<string>; status: ReduxStatus };

export const initialState: UserVisitedScreensState = { data: new Set(), status: REDUX_STATUS.IDLE };

type Visit = { screen_name: string };

export type UserVisitedScreensAction =
  | { type: typeof SET_USER_VISITED_SCREEN_PENDING }
  | { type: typeof SET_USER_VISITED_SCREEN_DATA; payload: Visit[] }
  | { type: typeof SET_USER_VISITED_SCREEN; payload: { screenName: string } }
  | { type: typeof SET_USER_VISITED_SCREEN_FAILED };

const namesOf = (visits: Visit[]) => new Set(visits.map(({ screen_name }) => screen_name));

export const userVisitedScreens = (
  state = initialState,
  action: UserVisitedScreensAction,
): UserVisitedScreensState => {
  switch (action.type) {
    case SET_USER_VISITED_SCREEN_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_USER_VISITED_SCREEN_DATA:
      // The loaded list replaces the set: a name added while the request ran stays only if the
      // list has it too.
      return { data: namesOf(action.payload), status: REDUX_STATUS.SUCCEEDED };
    case SET_USER_VISITED_SCREEN:
      // A new set gives the slice a new reference; adding to the old one would go unnoticed by
      // comparisons. The status stays as it was.
      return { ...state, data: new Set([...state.data, action.payload.screenName]) };
    case SET_USER_VISITED_SCREEN_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
