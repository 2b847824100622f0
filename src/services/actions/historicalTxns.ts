/*
 * Loads the counts of past expenses into the store: first a pending action, then the reply or a
 * failure. fetchHistoricalTxnsIfNeeded puts a look at the stored status in front, so a load that
 * is under way or has succeeded is not repeated.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { HistoricalTxnsStatus } from '@/contract/records/analysis';
import { getHistoricalTxnsStatus } from '@/services/api/users';
import {
  SET_HISTORICAL_TXNS,
  SET_HISTORICAL_TXNS_FAILED,
  SET_HISTORICAL_TXNS_PENDING,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

type Query = { get_all_acc_data?: boolean };

const COMPLETE = 200;
const PARTIAL = 206;

export const setHistoricalTxns = (payload: HistoricalTxnsStatus): Action => ({
  type: SET_HISTORICAL_TXNS,
  payload,
});
export const setHistoricalTxnsPending = (): Action => ({ type: SET_HISTORICAL_TXNS_PENDING });

export const fetchHistoricalTxns =
  (query?: Query): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setHistoricalTxnsPending());
    try {
      const { status, data } = await getHistoricalTxnsStatus(query);
      // A 202 is no error for the request, yet it ends as failed here: its body leaves the stored
      // counts alone, and the next fetchHistoricalTxnsIfNeeded asks again.
      const hasCounts = status === COMPLETE || status === PARTIAL;
      dispatch(hasCounts ? setHistoricalTxns(data) : { type: SET_HISTORICAL_TXNS_FAILED });
    } catch {
      dispatch({ type: SET_HISTORICAL_TXNS_FAILED });
    }
  };

export const fetchHistoricalTxnsIfNeeded =
  (query?: Query): Thunk<Promise<void> | undefined> =>
  (dispatch, getState) => {
    const { status } = getState().historicalTransactions;
    const isNeeded = status === REDUX_STATUS.IDLE || status === REDUX_STATUS.FAILED;
    return isNeeded ? dispatch(fetchHistoricalTxns(query)) : undefined;
  };
