/*
 * Stores the payload of either action in its own string field and copies the other field over. An
 * action of another type gets the same object back, so comparing by reference shows that nothing
 * changed.
 */
import { SET_APP_TOKEN, SET_EMAIL_ID } from '../actionTypes';

/** Part of older snapshots. The session token lives in the credential store, never here. */
export type UserAuthDetailsState = { app_token: string; userEmail: string };

export const initialState: UserAuthDetailsState = { app_token: '', userEmail: '' };

export type UserAuthDetailsAction =
  { type: typeof SET_APP_TOKEN; payload: string } | { type: typeof SET_EMAIL_ID; payload: string };

export const userAuthDetails = (
  state = initialState,
  action: UserAuthDetailsAction,
): UserAuthDetailsState => {
  switch (action.type) {
    case SET_APP_TOKEN:
      return { ...state, app_token: action.payload };
    case SET_EMAIL_ID:
      return { ...state, userEmail: action.payload };
    default:
      return state;
  }
};
