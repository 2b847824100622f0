/*
 * Follows a report request from its start to success or failure, until a reset returns it to the
 * beginning. `called` stays true from the first request up to that reset, which tells a finished
 * request from one never made.
 */
import * as types from '../actionTypes';

/** The user's request for a personal tax report. */
export type TaxReportState = { loading: boolean; error?: boolean; called: boolean };

export const createInitialState = (): TaxReportState => ({ loading: false, called: false });

export type TaxReportAction =
  | { type: typeof types.REQUEST_TAX_REPORT }
  | { type: typeof types.SUCCESS_TAX_REPORT }
  | { type: typeof types.FAILURE_TAX_REPORT }
  | { type: typeof types.RESET_TAX_REPORT };

export const taxReport = (
  state: TaxReportState = createInitialState(),
  action: TaxReportAction,
): TaxReportState => {
  switch (action.type) {
    case types.REQUEST_TAX_REPORT:
      // Built without the old state, so the error of an earlier attempt disappears.
      return { loading: true, called: true };
    case types.SUCCESS_TAX_REPORT:
      return { loading: false, called: true };
    case types.FAILURE_TAX_REPORT:
      return { loading: false, called: true, error: true };
    case types.RESET_TAX_REPORT:
      return createInitialState();
    default:
      return state;
  }
};
