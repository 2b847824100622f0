/*
 * Keeps the token that opens Plaid Link, its expiry time and the status of the request for it. A
 * fulfilled request replaces all three at once, while the other actions change only the status.
 * Nothing here checks the expiry or drops an old token.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import {
  SET_PLAID_LINK_TOKEN_FAILED,
  SET_PLAID_LINK_TOKEN_FULFILLED,
  SET_PLAID_LINK_TOKEN_IDLE,
  SET_PLAID_LINK_TOKEN_PENDING,
} from '../actionTypes';

export type PlaidLinkDataState = {
  linkToken: string | null;
  /**
   * Kept as the text that came with the token; a reader has to parse it before comparing it with
   * the clock.
   */
  linkTokenExpiryTime: string | null;
  status: ReduxStatus;
};

export const initialState: PlaidLinkDataState = {
  linkToken: null,
  linkTokenExpiryTime: null,
  status: REDUX_STATUS.IDLE,
};

export type PlaidLinkDataAction =
  | { type: typeof SET_PLAID_LINK_TOKEN_PENDING }
  | {
      type: typeof SET_PLAID_LINK_TOKEN_FULFILLED;
      payload: { link_token: string; expiration: string };
    }
  | { type: typeof SET_PLAID_LINK_TOKEN_FAILED }
  | { type: typeof SET_PLAID_LINK_TOKEN_IDLE };

export const plaidLinkData = (
  state = initialState,
  action: PlaidLinkDataAction,
): PlaidLinkDataState => {
  switch (action.type) {
    case SET_PLAID_LINK_TOKEN_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_PLAID_LINK_TOKEN_FULFILLED:
      // Built without spreading the state, since each field gets a new value; a field added to the
      // type must be added here too.
      return {
        linkToken: action.payload.link_token,
        linkTokenExpiryTime: action.payload.expiration,
        status: REDUX_STATUS.SUCCEEDED,
      };
    case SET_PLAID_LINK_TOKEN_FAILED:
      // The previous token stays in place, as it does while a request is pending, so a token being
      // present does not mean that the last request succeeded.
      return { ...state, status: REDUX_STATUS.FAILED };
    case SET_PLAID_LINK_TOKEN_IDLE:
      return { ...state, status: REDUX_STATUS.IDLE };
    default:
      return state;
  }
};
