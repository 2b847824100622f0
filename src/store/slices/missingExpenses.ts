/*
 * Keeps the information about missing expenses and the status of its loading. Pending and failed
 * touch only the status, so data loaded before stays readable; success replaces the data whole.
 * One more action ends the eligibility for an intervention without a reload, and the next
 * successful load brings its own value again. Two selectors hand out data and status separately.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { MissingExpensesInfo } from '@/contract/records/missingExpenses';
import * as types from '../actionTypes';

export const MISSING_EXPENSES_UPLOAD_STATUS = {
  NOT_INITIATED: 'NOT_INITIATED',
  AWAITING: 'AWAITING',
  ALL_RECEIVED: 'ALL_RECEIVED',
} as const;

export type MissingExpensesState = { data: MissingExpensesInfo; status: ReduxStatus };

export const initialState: MissingExpensesState = {
  data: {
    eligible_for_intervention: false,
    accounts: [],
    upload_status: MISSING_EXPENSES_UPLOAD_STATUS.NOT_INITIATED,
  },
  status: REDUX_STATUS.IDLE,
};

export type MissingExpensesAction =
  | { type: typeof types.SET_MISSING_EXPENSES_PENDING }
  | { type: typeof types.SET_MISSING_EXPENSES_FULFILLED; payload: MissingExpensesInfo }
  | { type: typeof types.SET_MISSING_EXPENSES_ELLIGIBLE_FOR_INTERVENTION }
  | { type: typeof types.SET_MISSING_EXPENSES_FAILED };

export const missingExpenses = (
  state: MissingExpensesState = initialState,
  action: MissingExpensesAction,
): MissingExpensesState => {
  switch (action.type) {
    case types.SET_MISSING_EXPENSES_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.SET_MISSING_EXPENSES_FULFILLED:
      return { data: action.payload, status: REDUX_STATUS.SUCCEEDED };
    case types.SET_MISSING_EXPENSES_ELLIGIBLE_FOR_INTERVENTION:
      // The inner spread keeps the accounts and the upload status; the loading status stays as
      // well, as nothing was fetched.
      return { ...state, data: { ...state.data, eligible_for_intervention: false } };
    case types.SET_MISSING_EXPENSES_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};

/**
 * Names just the part of the store that the selectors read, so they accept any object with this
 * field.
 */
type WithMissingExpenses = { missingExpenses: MissingExpensesState };

export const selectMissingExpensesData = ({ missingExpenses }: WithMissingExpenses) =>
  missingExpenses.data;
export const selectMissingExpensesStatus = ({ missingExpenses }: WithMissingExpenses) =>
  missingExpenses.status;
