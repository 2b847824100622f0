/*
 * Builds the store actions for linked accounts and loads the accounts from the backend. Both
 * loading thunks go through getNewestAccounts, which asks again when accounts were changed in the
 * app during the request. The full load also fetches the tokens for bank logins and stores a
 * failure, while the conditional one skips fresh data and reports to its caller through callbacks.
 * The helpers at the end read account lists and card usage codes without touching the store.
 */
import { CARD_USAGE_TYPE_INFO, type CardUsageTypeInfo } from '@/constants/categories';
import { isFresh } from '@/constants/helpers/timing';
import type { CardUsageType, LinkedAccount } from '@/contract/records/linkedAccount';
import { getConnectedAccountInfo } from '@/services/api/accounts';
import {
  ADD_PLAID_ACCOUNT,
  ADD_PLAID_PUBLIC_TOKENS,
  DELETE_CARD,
  EDIT_CARD_USAGE_TYPE,
  ONBOARD_PLAID_ACCOUNTS,
  PLAID_ITEM_AUTH_REFRESHED,
  RESET_ACCOUNT,
  SET_PLAID_ACCOUNT_INFO,
  SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG,
  SET_PLAID_ACCOUNT_REJECTED,
  SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE,
  UNLINK_CARD,
} from '@/store/actionTypes';
import { type Action, getState, type Thunk } from '@/store/storeRef';

import { fetchAndSetPublicToken } from './relinkTokens';

/**
 * Five minutes: 5 * 60,000 = 300,000 ms.
 */
const FRESH_FOR_MS = 5 * 60_000;

export const setPlaidAccountInfo = (payload: LinkedAccount[]): Action => ({
  type: SET_PLAID_ACCOUNT_INFO,
  payload,
});
export const setPlaidAccountInfoWithoutPopUpFlag = (payload: LinkedAccount[]): Action => ({
  type: SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG,
  payload,
});
export const setPlaidAccountRejected = (payload?: unknown): Action => ({
  type: SET_PLAID_ACCOUNT_REJECTED,
  payload,
});
export const setPlaidAccountShowPopToFalse = (): Action => ({
  type: SET_PLAID_ACCOUNT_SHOW_POPUP_TO_FALSE,
});
export const addPlaidAccountInfo = (payload: LinkedAccount[]): Action => ({
  type: ADD_PLAID_ACCOUNT,
  payload,
});
/** Account ids and the tokens that reopen their bank login, position by position. */
export const addPublicTokens = (listOfIds: number[], responses: string[]): Action => ({
  type: ADD_PLAID_PUBLIC_TOKENS,
  payload: { listOfIds, responses },
});
export const plaidItemAuthRefreshed = (itemId: number): Action => ({
  type: PLAID_ITEM_AUTH_REFRESHED,
  payload: itemId,
});
export const deleteUnlinkedCard = (accountId: number): Action => ({
  type: DELETE_CARD,
  payload: accountId,
});
export const editCardUsageType = (id: number, type: CardUsageType): Action => ({
  type: EDIT_CARD_USAGE_TYPE,
  payload: { id, type },
});
export const unlinkCard = (id: number, status?: unknown): Action => ({
  type: UNLINK_CARD,
  payload: { id, status },
});
export const resetCardTxn = (id: number, data: { historical_txns_synced: boolean }): Action => ({
  type: RESET_ACCOUNT,
  payload: { id, data },
});
export const onboardPlaidAccounts = (accountIds: number[]): Action => ({
  type: ONBOARD_PLAID_ACCOUNTS,
  payload: accountIds,
});

/** What is changed about accounts in the app. */
const choicesNow = () =>
  getState().plaidAccountInfo.plaidAccounts.map(
    ({ id, card_usage_type, unlinked, auth_refresh_needed, historical_txns_synced }) =>
      [id, card_usage_type, unlinked, auth_refresh_needed, historical_txns_synced].join(),
  );

/** A reply that was under way while something was changed here would undo that: it is asked again. */
const getNewestAccounts = async (
  ...query: Parameters<typeof getConnectedAccountInfo>
): Promise<LinkedAccount[]> => {
  // Taken before the request, so that it can be compared with the state after the reply.
  const before = choicesNow();
  const { data } = await getConnectedAccountInfo(...query);
  // If account 7 is unlinked during the request, its entry differs afterwards and the reply counts
  // as outdated. An empty list beforehand does not, since a first load has no choices to undo.
  const isOutdated = before.length > 0 && before.join(' ') !== choicesNow().join(' ');
  // The repeated request takes its own snapshot, so this goes on until a reply arrives with no
  // change made meanwhile. A failed request ends it by rejecting.
  return isOutdated ? getNewestAccounts(...query) : data;
};

/** Done once the tokens that reopen a bank login have arrived too, or cannot be had. */
export const fetchPlaidAccountInfo =
  (onLoaded?: (accounts: LinkedAccount[]) => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const data = await getNewestAccounts();
      dispatch(setPlaidAccountInfo(data));
      // Started after the accounts are stored but not awaited yet, so onLoaded gets the accounts
      // without waiting for the tokens.
      const tokens = fetchAndSetPublicToken(data, (ids, found) =>
        dispatch(addPublicTokens(ids, found)),
      );
      onLoaded?.(data);
      await tokens;
    } catch (error) {
      dispatch(setPlaidAccountRejected(error));
    }
  };

export const fetchPlaidAccountInfoIfNeeded =
  (
    onStart: () => void,
    onSuccess: (accounts: LinkedAccount[]) => void,
    onError: () => void,
  ): Thunk<Promise<void> | undefined> =>
  (dispatch, getState) => {
    // With fresh accounts none of the callbacks runs, and undefined tells the caller that no load
    // has begun.
    if (isFresh(getState().plaidAccountInfo.lastUpdated, FRESH_FOR_MS)) return undefined;
    onStart();
    const load = async () => {
      try {
        const data = await getNewestAccounts({ fetch_bank_logo: true });
        dispatch(setPlaidAccountInfoWithoutPopUpFlag(data));
        onSuccess(data);
      } catch {
        // The failure goes to the caller alone: no rejected action is dispatched, unlike in
        // fetchPlaidAccountInfo.
        onError();
      }
    };
    return load();
  };

/**
 * Compares strictly, so an account whose inactive flag is missing is left out here and does not
 * count as inactive in areAllAccountsInactive either.
 */
export const getActiveAccounts = (accounts: LinkedAccount[]) =>
  accounts.filter(({ inactive }) => inactive === false);

/**
 * True for an empty list too, so a caller that needs at least one account must check the length
 * itself.
 */
export const areAllAccountsInactive = (accounts: LinkedAccount[]) =>
  accounts.every(({ inactive }) => inactive === true);

/**
 * A missing code looks up 'default' directly; a code that the table does not know falls back to
 * the same entry.
 */
export const getCardUsageInfo = (code?: string | null): CardUsageTypeInfo =>
  CARD_USAGE_TYPE_INFO[code ?? 'default'] ?? CARD_USAGE_TYPE_INFO.default;
