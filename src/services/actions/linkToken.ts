/*
 * Keeps a usable Plaid link token in the store. fetchPlaidLinkTokenIfNeeded decides from the
 * stored status and expiry time whether to start a load, which then runs in the background and
 * reports through pending, fulfilled and failed actions.
 */
import { parseISO } from 'date-fns';

import { REDUX_STATUS } from '@/constants/loadStatus';
import { getPlaidLinkToken } from '@/services/api/accounts';
import {
  SET_PLAID_LINK_TOKEN_FAILED,
  SET_PLAID_LINK_TOKEN_FULFILLED,
  SET_PLAID_LINK_TOKEN_PENDING,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

/**
 * Thirty minutes: a token with 29 left is replaced, one with 31 is kept.
 */
const LEAST_LIFE_LEFT_MS = 1_800_000;

export const setPlaidLinkTokenPending = (): Action => ({ type: SET_PLAID_LINK_TOKEN_PENDING });
export const setPlaidLinkTokenFulFilled = (payload: {
  link_token: string;
  expiration: string;
}): Action => ({ type: SET_PLAID_LINK_TOKEN_FULFILLED, payload });
export const setPlaidLinkTokenFailed = (): Action => ({ type: SET_PLAID_LINK_TOKEN_FAILED });

const loadLinkToken = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(setPlaidLinkTokenPending());
  try {
    const { data } = await getPlaidLinkToken();
    dispatch(setPlaidLinkTokenFulFilled(data));
  } catch {
    dispatch(setPlaidLinkTokenFailed());
  }
};

/**
 * Callers get no promise to wait for. A failed request shows up as the failed status in the store.
 */
export const fetchPlaidLinkToken = (): Thunk<void> => (dispatch) => {
  void dispatch(loadLinkToken());
};

const livesLongEnough = (expiry: string | null) =>
  // An unreadable time compares as false.
  parseISO(expiry ?? '').getTime() - Date.now() >= LEAST_LIFE_LEFT_MS;

export const fetchPlaidLinkTokenIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { status, linkTokenExpiryTime } = getState().plaidLinkData;
  // A request under way is not doubled. An idle or failed status passes both checks and starts a
  // load.
  if (status === REDUX_STATUS.PENDING) return;
  if (status === REDUX_STATUS.SUCCEEDED && livesLongEnough(linkTokenExpiryTime)) return;
  dispatch(fetchPlaidLinkToken());
};
