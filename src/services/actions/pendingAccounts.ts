/*
 * Loads the accounts still to be chosen into the store, and separately moves a persisted flag that
 * controls the reminder to finish linking. The load does not touch the flag: a caller hands the
 * loaded info to the thunk at the end, which compares it with the flag and changes that if needed.
 */
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getPendingAccounts } from '@/services/api/accounts';
import {
  SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
  UPDATE_PENDING_ACCOUNT_INFO_STATUS,
} from '@/store/actionTypes';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import type { Action, Thunk } from '@/store/storeRef';

const { IDLE, READY, ACTIVE } = FinishAccountLinkBottomSheetStatus;
const FAILED = 'fetchPendingAccountInfo_failed';

/** The accounts of a bank that was linked, but whose accounts are not chosen yet. */
export const fetchPendingAccountInfo = (): Thunk<Promise<void>> => async (dispatch) => {
  // Renamed because FAILED in this module is the name of the event, not the load status.
  const { PENDING, FAILED: status } = REDUX_STATUS;
  dispatch({ type: UPDATE_PENDING_ACCOUNT_INFO_STATUS, payload: PENDING });
  try {
    const { data } = await getPendingAccounts();
    dispatch({ type: SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO, payload: data });
  } catch (error) {
    dispatch({ type: UPDATE_PENDING_ACCOUNT_INFO_STATUS, payload: status });
    logDebugEvent({ short_desc: FAILED });
    captureSentryException(error, FAILED);
  }
};

/**
 * A missing list counts like an empty one. With no new accounts and one unlinked account, 0 || 1
 * gives true.
 */
export const isAnyPending = ({ new_accounts, unlinked_accounts }: Partial<PendingAccountInfo>) =>
  Boolean(new_accounts?.length || unlinked_accounts?.length);

/**
 * Only builds the action; nothing is saved until the caller dispatches it.
 */
export const saveFinishLinkFlag = (status: FinishAccountLinkBottomSheetStatus): Action =>
  savePersistedData(PERSIST_REDUX_PATHS.finishAccountLinkBottomSheetStatus, status);

/** The home screen's turn: it starts asking once there is something to finish, and stops after. */
export const setFinishAccountLinkBottomSheetStatus =
  (info: Partial<PendingAccountInfo>): Thunk<void> =>
  (dispatch, getState) => {
    const flag =
      getState().persistedUserData[PERSIST_REDUX_PATHS.finishAccountLinkBottomSheetStatus];
    // READY with nothing pending stays READY, so accounts that appear later can still start the
    // reminder. IDLE matches neither branch: this thunk never leaves it, and a new round needs
    // READY to be saved first.
    if (flag === READY && isAnyPending(info)) {
      logDebugEvent({ short_desc: 'FinishAccountLinkStatusChangeFromReadyToActive' });
      dispatch(saveFinishLinkFlag(ACTIVE));
    } else if (flag === ACTIVE && !isAnyPending(info)) {
      logDebugEvent({ short_desc: 'FinishAccountLinkStatusChangeFromActiveToIdle' });
      dispatch(saveFinishLinkFlag(IDLE));
    }
  };
