import { SET_TRANSACTIONS_LAST_UPDATE_TIME } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

/** The backend's own time of the last change, compared only with later values of the same kind. */
export type TransactionUpdateTimeState = { lastUpdatedEpochTime: number };

export const initialState: TransactionUpdateTimeState = { lastUpdatedEpochTime: 0 };

export const transactionUpdateTime = (
  state = initialState,
  action: Action,
): TransactionUpdateTimeState =>
  action.type === SET_TRANSACTIONS_LAST_UPDATE_TIME
    ? { ...state, lastUpdatedEpochTime: action.payload }
    : state;
