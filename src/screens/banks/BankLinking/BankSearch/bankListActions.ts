/*
 * Loads the top banks into the store, passing from pending to either fulfilled with the list or
 * failed. The screens follow that status and are not told of the outcome in any other way.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { Bank } from '@/contract/records/banks';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTopInstitutions } from '@/services/api/accounts';
import {
  SET_BANK_LIST_FAILED,
  SET_BANK_LIST_FULFILLED,
  SET_BANK_LIST_PENDING,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

export const setBankListPending = (): Action => ({ type: SET_BANK_LIST_PENDING });
export const setBankListFulfilled = (list: Bank[]): Action => ({
  type: SET_BANK_LIST_FULFILLED,
  payload: list,
});
export const setBankListFailed = (): Action => ({ type: SET_BANK_LIST_FAILED });

/** A list that loaded once is good until the app starts anew. */
export const getBankListDataIfNeeded = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // A failed status passes this check, which is what makes a retry possible.
  if (getState().bankList.status === REDUX_STATUS.SUCCEEDED) return;
  dispatch(setBankListPending());
  try {
    const { data } = await getTopInstitutions();
    dispatch(setBankListFulfilled(data));
  } catch (error) {
    // The error ends here, so the promise resolves even after a failure and callers need not wait
    // for it or catch anything.
    captureSentryException(error, 'fetchBankListError');
    dispatch(setBankListFailed());
  }
};
