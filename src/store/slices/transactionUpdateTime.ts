import { SET_TRANSACTIONS_LAST_UPDATE_TIME } from '../actionTypes';

/** The backend's own time of the last change, compared only with later values of the same kind. */
export type TransactionUpdateTimeState = { lastUpdatedEpochTime: number };

export const initialState: TransactionUpdateTimeState = { lastUpdatedEpochTime: 0 };

export type TransactionUpdateTimeAction = {
  type: typeof SET_TRANSACTIONS_LAST_UPDATE_TIME;
  payload: number;
};

export const transactionUpdateTime = (
  state = initialState,
  action: TransactionUpdateTimeAction,
): TransactionUpdateTimeState =>
  action.type === SET_TRANSACTIONS_LAST_UPDATE_TIME
    ? { ...state, lastUpdatedEpochTime: action.payload }
    : state;
