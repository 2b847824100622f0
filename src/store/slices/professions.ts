/*
 * Keeps the list of professions together with its load status. Storing the list also marks it as
 * loaded, so no second action is needed for that.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { ProfessionEntry } from '@/contract/records/professions';
import * as types from '../actionTypes';

export type ProfessionsState = { allProfessions: ProfessionEntry[]; status: ReduxStatus };

export const initialState: ProfessionsState = { allProfessions: [], status: REDUX_STATUS.IDLE };

export type ProfessionsAction =
  | { type: typeof types.ADD_ALL_PROFESSIONS; payload: ProfessionEntry[] }
  | { type: typeof types.SET_PROFESSIONS_LOADING_STATE; payload: ReduxStatus };

export const professions = (
  state: ProfessionsState = initialState,
  action: ProfessionsAction,
): ProfessionsState => {
  switch (action.type) {
    case types.ADD_ALL_PROFESSIONS:
      // Replaces the earlier list instead of adding to it.
      return { allProfessions: action.payload, status: REDUX_STATUS.SUCCEEDED };
    case types.SET_PROFESSIONS_LOADING_STATE:
      // Any status may be set, and the list stays as it is, so SUCCEEDED set this way says nothing
      // about its contents.
      return { ...state, status: action.payload };
    default:
      return state;
  }
};
