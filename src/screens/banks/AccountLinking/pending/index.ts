/*
 * Manages the record of accounts that a bank link has found and the user has yet to confirm. A
 * link's result fills the record and sets a saved flag to READY; finishing or skipping the link
 * empties the record and sets the flag to IDLE, so the two change together. Balances come from a
 * separate request and are merged into the record as it stands when the answer arrives. The
 * record's status decides whether such a late answer is still welcome.
 */
import { FinishAccountLinkBottomSheetStatus, VM_DUMMY_INST_ID } from '@/constants/categories';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { CardUsageType } from '@/contract/records/linkedAccount';
import type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { isAnyPending, saveFinishLinkFlag } from '@/services/actions/pendingAccounts';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { clearPendingAccounts, getAccountBalances } from '@/services/api/accounts';
import {
  CLEAR_CURRENT_SESSION_PENDING_ACCOUNTS,
  SET_CARD_USAGE_TYPE_IN_PENDING_ACCOUNT_INFO,
  SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
  SET_PENDING_ACCOUNTS_SAVING,
  TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO,
  TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO,
  UPDATE_PENDING_ACCOUNT_INFO_STATUS,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

export { fetchPendingAccountInfo } from '@/services/actions/pendingAccounts';

const { IDLE, READY } = FinishAccountLinkBottomSheetStatus;
const CLEAR_FAILED = 'ClearPendingAccountsApiFailed';

export const updatePendingAccountInfoStatus = (status: ReduxStatus): Action => ({
  type: UPDATE_PENDING_ACCOUNT_INFO_STATUS,
  payload: status,
});
export const setPendingAccountsSaving = (isSaving: boolean): Action => ({
  type: SET_PENDING_ACCOUNTS_SAVING,
  payload: isSaving,
});
export const toggleIsSelectedInPendingAccountInfo = (accountId: number): Action => ({
  type: TOGGLE_IS_SELECTED_IN_PENDING_ACCOUNT_INFO,
  payload: accountId,
});
export const toggleIsSelectedInPendingUnlinkedAccountInfo = (accountId: number): Action => ({
  type: TOGGLE_IS_SELECTED_IN_PENDING_UNLINKED_ACCOUNT_INFO,
  payload: accountId,
});
export const setCardUsageTypeInPendingAccountInfo = (id: number, type: CardUsageType): Action => ({
  type: SET_CARD_USAGE_TYPE_IN_PENDING_ACCOUNT_INFO,
  payload: { id, type },
});

const setPendingAccountInfo = (info: Partial<PendingAccountInfo>): Action => ({
  type: SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
  payload: info,
});
/** Keeps what a link found, and remembers across restarts that it is still to be confirmed. */
export const setPendingAccountInfoWithFinishAccountLinkFlagToReady =
  (linkResult: Partial<PendingAccountInfo>): Thunk<void> =>
  (dispatch) => {
    // The record goes in before the flag, so whoever reacts to READY already finds the accounts.
    dispatch(setPendingAccountInfo(linkResult));
    dispatch(saveFinishLinkFlag(READY));
  };

/**
 * Shared by both ends of a link: saveChosenAccounts dispatches it after linking, and the skip
 * below after the backend has cleared its accounts. It does not ask the backend to clear anything
 * itself.
 */
export const clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle =
  (): Thunk<void> => (dispatch) => {
    dispatch({ type: CLEAR_CURRENT_SESSION_PENDING_ACCOUNTS });
    dispatch(saveFinishLinkFlag(IDLE));
  };

/** The user does not want to finish this link. */
export const clearPendingAccountInfoBEAndRedux =
  ({
    onSuccess,
    onError,
  }: {
    onSuccess?: () => void;
    onError?: () => void;
  } = {}): Thunk<Promise<void>> =>
  async (dispatch) => {
    // While the status is PENDING, or FAILED later, updateBalanceInPendingAccountInfo drops its
    // answer, since it only merges into a SUCCEEDED record.
    dispatch(updatePendingAccountInfoStatus(REDUX_STATUS.PENDING));
    try {
      await clearPendingAccounts();
    } catch (error) {
      // Only the status changes here. The accounts and the READY flag stay, so the link can still
      // be finished or skipped again.
      dispatch(updatePendingAccountInfoStatus(REDUX_STATUS.FAILED));
      logDebugEvent({ short_desc: CLEAR_FAILED });
      captureSentryException(error, CLEAR_FAILED);
      // The promise resolves after a failure too, so a caller learns the outcome from the
      // callbacks or the status, not from a rejection.
      onError?.();
      return;
    }
    // Outside the try, so that an error thrown from here on is not reported as a failed request.
    dispatch(clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle());
    onSuccess?.();
  };

/**
 * Banks answer slowly, and the user goes on choosing meanwhile: the balances join the record as it
 * is when they arrive.
 */
export const updateBalanceInPendingAccountInfo =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { institution_id } = getState().pendingAccountInfo.institution;
    if (!institution_id || institution_id === VM_DUMMY_INST_ID) return;
    let balances: Record<string, number>;
    try {
      const { data } = await getAccountBalances(institution_id);
      // An answer without a map counts as one without balances.
      balances = data.account_id_info_map ?? {};
    } catch {
      // The accounts can be chosen without their balances.
      return;
    }
    // Read again after the wait: spreading the state from before the request would undo choices
    // made since.
    const now = getState().pendingAccountInfo;
    const isSettled = now.status === REDUX_STATUS.SUCCEEDED;
    // Balances asked for ins_5 are dropped if the record now belongs to ins_4, has been emptied,
    // or is not settled.
    if (!isSettled || now.institution.institution_id !== institution_id || !isAnyPending(now))
      return;
    // An account that the answer leaves out gets an undefined balance, even if it had one before.
    const withBalance = (account: PendingAccount): PendingAccount => ({
      ...account,
      balance: balances[account.id],
    });
    // Uses the plain setter, because the one that also saves the flag would put it back to READY.
    dispatch(
      setPendingAccountInfo({
        ...now,
        new_accounts: now.new_accounts.map(withBalance),
        unlinked_accounts: now.unlinked_accounts.map(withBalance),
      }),
    );
  };
