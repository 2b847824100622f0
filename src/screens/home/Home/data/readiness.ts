/*
 * Decides whether the home can be drawn and starts the loads that fill it. Sources that are idle
 * are loaded on arrival and those that have failed on a retry, both through one thunk that
 * compares each status with the wanted one, so it leaves alone a source that is under way or
 * loaded.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { fetchPendingAccountInfo } from '@/services/actions/pendingAccounts';
import { fetchSharableStoriesIfNeeded } from '@/services/actions/sharableStories';
import {
  fetchItemizedData,
  fetchPossibleTxns,
  fetchTransactions,
} from '@/services/transactions/loads';
import { haveTransactionsArrived } from '@/services/transactions/selectors';
import { SET_PLAID_ACCOUNT_PENDING } from '@/store/actionTypes';
import type { RootState } from '@/store/rootState';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import type { Thunk } from '@/store/storeRef';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';
import { fetchRecommendedActionCards } from './actionCards';

const { IDLE, FAILED, SUCCEEDED } = REDUX_STATUS;

export type Readiness = 'ready' | 'loading' | 'failed';

/** Without expenses the home would say that there are none; for nothing else it waits. */
export const getReadiness = (state: RootState): Readiness => {
  // Comes before the look at the status, so that expenses which are there keep the home open even
  // if the status is failed.
  if (haveTransactionsArrived(state)) return 'ready';
  return state.transactionsData.status === FAILED ? 'failed' : 'loading';
};

/** Accounts that are known stay on the screen while they are loaded again. */
export const refreshAccounts = (): Thunk<void> => (dispatch, getState) => {
  // A first load or a retry after a failure is announced as pending; a list that has succeeded
  // keeps its status until the new answer.
  if (getState().plaidAccountInfo.status !== SUCCEEDED)
    dispatch({ type: SET_PLAID_ACCOUNT_PENDING });
  void dispatch(fetchPlaidAccountInfo());
};

/** Loads what nobody has asked for yet, or what has failed. */
const loadSourcesThatAre =
  (status: typeof IDLE | typeof FAILED): Thunk<void> =>
  (dispatch, getState) => {
    // One snapshot serves the three checks, so a load started by the first cannot change what the
    // others see.
    const state = getState();
    if (state.transactionsData.status === status) dispatch(fetchTransactions());
    if (state.possibleTxnsData.status === status) dispatch(fetchPossibleTxns());
    if (state.taxProfile.status === status) dispatch(fetchTaxProfileDetails());
  };

export const loadMissingSources = (): Thunk<void> => (dispatch) => {
  dispatch(loadSourcesThatAre(IDLE));
  dispatch(fetchSharableStoriesIfNeeded());
};

export const retryFailedSources = (): Thunk<void> => (dispatch, getState) => {
  dispatch(loadSourcesThatAre(FAILED));
  dispatch(fetchSharableStoriesIfNeeded());
  // The state is read afresh from here on, after the dispatches above may have changed it.
  if (getState().plaidAccountInfo.status === FAILED) dispatch(refreshAccounts());
  if (getState().pendingAccountInfo.status === FAILED) void dispatch(fetchPendingAccountInfo());
  if (getState().actionCenter.reduxStatus === FAILED) void dispatch(fetchRecommendedActionCards());
  if (getItemizedStatus(getState()) === FAILED)
    void dispatch(fetchItemizedData({ appYear: getState().appYear }));
};
