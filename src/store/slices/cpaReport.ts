/*
 * Keeps one CPA progress report together with the tax year it describes and the status of its
 * loading. A request takes the status through pending to succeeded or failed, and the report is
 * replaced only on success. Readers go through the selector, which compares the stored year with
 * the one asked for before it hands out the data.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { CpaReportData } from '@/contract/records/cpa';
import * as types from '../actionTypes';

export const CPA_REPORT_STATUS = {
  UNKNOWN: 'UNKNOWN',
  NOT_STARTED: 'NOT_STARTED',
  COUNTER_STARTED: 'COUNTER_STARTED',
  COUNTER_ENDED: 'COUNTER_ENDED',
} as const;

export type CpaReportState = {
  data: CpaReportData;
  /** The tax year that the data is about. */
  appYear?: number;
  status: ReduxStatus;
};

export const initialState: CpaReportState = {
  data: {
    completed_steps: 0,
    total_steps: 16,
    next_recommended_step: '',
    status: CPA_REPORT_STATUS.UNKNOWN,
  },
  status: REDUX_STATUS.IDLE,
};

export type CpaReportAction =
  | { type: typeof types.CPA_REPORT_DATA_PENDING }
  | {
      type: typeof types.CPA_REPORT_DATA_RECEIVED;
      payload: Pick<CpaReportState, 'data' | 'appYear'>;
    }
  | { type: typeof types.CPA_REPORT_DATA_FAILED };

export const cpaReport = (
  state: CpaReportState = initialState,
  action: CpaReportAction,
): CpaReportState => {
  switch (action.type) {
    case types.CPA_REPORT_DATA_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.CPA_REPORT_DATA_RECEIVED:
      // The old state is not spread here, so data and year change together. A payload without
      // appYear leaves the year undefined, which equals no number, and the selector then answers
      // with the initial data.
      return { ...action.payload, status: REDUX_STATUS.SUCCEEDED };
    case types.CPA_REPORT_DATA_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};

/** The report of the selected year; as unknown as at first while only another year's has come. */
export const getCpaReport = ({
  cpaReport: { data, appYear: reportYear },
  appYear,
}: {
  cpaReport: CpaReportState;
  appYear: number;
}): CpaReportData => (reportYear === appYear ? data : initialState.data);
