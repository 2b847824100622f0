import { SET_NETWORK_STATUS } from '../actionTypes';

export type InternetStatusState = { isAvailable: boolean };

export const initialState: InternetStatusState = { isAvailable: true };

export type InternetStatusAction = { type: typeof SET_NETWORK_STATUS; payload: boolean };

// Every successful response reports the network: keep the record when nothing changed.
export const internetStatus = (
  state = initialState,
  action: InternetStatusAction,
): InternetStatusState =>
  action.type === SET_NETWORK_STATUS && action.payload !== state.isAvailable
    ? { isAvailable: action.payload }
    : state;
