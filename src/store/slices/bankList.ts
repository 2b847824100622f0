/*
 * Stores the banks with the status of their loading, which goes from idle to pending and then to
 * succeeded or failed.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { Bank } from '@/contract/records/banks';
import {
  SET_BANK_LIST_FAILED,
  SET_BANK_LIST_FULFILLED,
  SET_BANK_LIST_PENDING,
} from '../actionTypes';

export type BankListState = { data: Bank[]; status: ReduxStatus };

export const initialState: BankListState = { data: [], status: REDUX_STATUS.IDLE };

export type BankListAction =
  | { type: typeof SET_BANK_LIST_PENDING }
  | { type: typeof SET_BANK_LIST_FULFILLED; payload: Bank[] }
  | { type: typeof SET_BANK_LIST_FAILED };

export const bankList = (state = initialState, action: BankListAction): BankListState => {
  switch (action.type) {
    case SET_BANK_LIST_PENDING:
      // The banks already loaded stay readable during a reload, and after a failure too.
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_BANK_LIST_FULFILLED:
      // Both fields are set at once, so a succeeded status never accompanies the previous list.
      return { data: action.payload, status: REDUX_STATUS.SUCCEEDED };
    case SET_BANK_LIST_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
