/*
 * Holds figures about past transactions, each as a map by tax year, under one loading status for
 * them all. Pending and failed change only the status, so figures loaded earlier stay readable.
 * They start at zero, and only the status tells a real zero from one that is not loaded yet.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import {
  SET_HISTORICAL_TXNS,
  SET_HISTORICAL_TXNS_FAILED,
  SET_HISTORICAL_TXNS_PENDING,
} from '../actionTypes';

/** Each count by tax year. */
export type HistoricalTransactionsState = {
  status: ReduxStatus;
  total_expenses: AppYearMap<number>;
  unique_merchants: AppYearMap<number>;
  data_points_examined: AppYearMap<number>;
  possible_cards: AppYearMap<number>;
  rent_txns_count: AppYearMap<number>;
  sum_of_expenses: AppYearMap<number>;
};

/**
 * Called once for each figure, so every field has its map from a call of its own.
 */
const zeroes = () => createAppYearMap(() => 0);

export const initialState: HistoricalTransactionsState = {
  status: REDUX_STATUS.IDLE,
  total_expenses: zeroes(),
  unique_merchants: zeroes(),
  data_points_examined: zeroes(),
  possible_cards: zeroes(),
  rent_txns_count: zeroes(),
  sum_of_expenses: zeroes(),
};

export type HistoricalTransactionsAction =
  | { type: typeof SET_HISTORICAL_TXNS; payload: Partial<HistoricalTransactionsState> }
  | { type: typeof SET_HISTORICAL_TXNS_PENDING }
  | { type: typeof SET_HISTORICAL_TXNS_FAILED };

export const historicalTransactions = (
  state = initialState,
  action: HistoricalTransactionsAction,
): HistoricalTransactionsState => {
  switch (action.type) {
    case SET_HISTORICAL_TXNS:
      // The payload is spread last: a status inside it wins over SUCCEEDED. Figures it leaves out
      // keep their former maps.
      return { ...state, status: REDUX_STATUS.SUCCEEDED, ...action.payload };
    case SET_HISTORICAL_TXNS_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_HISTORICAL_TXNS_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
