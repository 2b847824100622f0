import { SET_NETWORK_STATUS } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export type InternetStatusState = { isAvailable: boolean };

export const initialState: InternetStatusState = { isAvailable: true };

// Every successful response reports the network: keep the record when nothing changed.
export const internetStatus = (state = initialState, action: Action): InternetStatusState =>
  action.type === SET_NETWORK_STATUS && action.payload !== state.isAvailable
    ? { isAvailable: action.payload }
    : state;
