/*
 * Keeps the possible expenses for each app year with one load status for all years together. A
 * successful fetch replaces the whole map, while pending and failed requests change only the
 * status.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import type { PossibleToShow } from '@/contract/records/transactions';
import * as types from '../actionTypes';

export type PossibleTxnsDataState = {
  /** An empty list for a year that was not fetched. */
  possibleToShow: AppYearMap<PossibleToShow | never[]>;
  status: ReduxStatus;
};

export const initialState: PossibleTxnsDataState = {
  possibleToShow: createAppYearMap(() => []),
  status: REDUX_STATUS.IDLE,
};

export type PossibleTxnsDataAction =
  | { type: typeof types.SET_POSSIBLE_TXNS_PENDING }
  | {
      /**
       * The map sits directly on the action and not under `payload`, so a dispatcher must use this
       * field name.
       */
      type: typeof types.POSSIBLE_EXPENSES_RECEIVED;
      possibleToShow: PossibleTxnsDataState['possibleToShow'];
    }
  | { type: typeof types.GET_POSSIBLE_EXPENSE_ERROR };

export const possibleTxnsData = (
  state: PossibleTxnsDataState = initialState,
  action: PossibleTxnsDataAction,
): PossibleTxnsDataState => {
  switch (action.type) {
    case types.SET_POSSIBLE_TXNS_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.POSSIBLE_EXPENSES_RECEIVED:
      // Years are not merged with the earlier map, so the action has to carry each year that
      // should remain.
      return { possibleToShow: action.possibleToShow, status: REDUX_STATUS.SUCCEEDED };
    case types.GET_POSSIBLE_EXPENSE_ERROR:
      // Lists from an earlier fetch stay available after a failure, so the status has to be read
      // along with them.
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
