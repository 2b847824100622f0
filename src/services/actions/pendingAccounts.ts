import { REDUX_STATUS } from '@/constants/classification';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getPendingAccounts } from '@/services/api/accounts';
import {
  SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO,
  UPDATE_PENDING_ACCOUNT_INFO_STATUS,
} from '@/store/actionTypes';
import type { Thunk } from '@/store/storeRef';

const FAILED = 'fetchPendingAccountInfo_failed';

/** The accounts of a bank that was linked, but whose accounts are not chosen yet. */
export const fetchPendingAccountInfo = (): Thunk<Promise<void>> => async (dispatch) => {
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
