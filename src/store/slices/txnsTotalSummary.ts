/*
 * Holds the transaction summary of the app year along with its load status. The reply's breakdown
 * list is turned into an object on arrival, so readers can look up an entry by a key built from
 * its status, state and, where undecided, bucket. Pending, failed and obsolete change only the
 * status, so the last figures stay available.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { BreakdownEntry, TxnSummary, TxnSummaryReply } from '@/contract/records/summaries';
import * as types from '../actionTypes';

export type TxnTotalSummary = {
  /** Always one record: the summary of the app year. */
  data: TxnSummary[];
  status: ReduxStatus;
};

export const initialState: TxnTotalSummary = {
  data: [{ buggy_txns_count: 0 }],
  status: REDUX_STATUS.IDLE,
};

const UNDECIDED: string[] = [CLASSIFICATION_STATUS.POSSIBLE, CLASSIFICATION_STATUS.POSSIBLE_INCOME];

/** Only what is still to be decided lies in buckets. */
const breakdownKey = ({ classification_status, state, bucket }: BreakdownEntry) => {
  // Status S and state T in bucket B give "B_S_T" if S is undecided, otherwise "S_T". Of two
  // entries with the same key the later one wins.
  const key = `${classification_status}_${state}`;
  return UNDECIDED.includes(classification_status) ? `${bucket}_${key}` : key;
};

const keyed = (summary: TxnSummaryReply = {}): TxnSummary => ({
  ...summary,
  breakdown: Object.fromEntries(
    (summary.breakdown ?? []).map((entry) => [breakdownKey(entry), entry]),
  ),
});

export type TxnsTotalSummaryAction =
  | { type: typeof types.TXN_TOTAL_SUMMARY_PENDING }
  | { type: typeof types.TXN_TOTAL_SUMMARY_SUCCEEDED; data: TxnSummaryReply[] }
  | { type: typeof types.TXN_TOTAL_SUMMARY_FAILED }
  | { type: typeof types.TXN_TOTAL_SUMMARY_OBSOLETE };

export const txnsTotalSummary = (
  state: TxnTotalSummary = initialState,
  action: TxnsTotalSummaryAction,
): TxnTotalSummary => {
  switch (action.type) {
    case types.TXN_TOTAL_SUMMARY_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.TXN_TOTAL_SUMMARY_SUCCEEDED:
      // Only the first record counts. An empty reply still gives one record, with an empty
      // breakdown, through the default in keyed.
      return { data: [keyed(action.data[0])], status: REDUX_STATUS.SUCCEEDED };
    case types.TXN_TOTAL_SUMMARY_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    case types.TXN_TOTAL_SUMMARY_OBSOLETE:
      return { ...state, status: REDUX_STATUS.OBSOLETE };
    default:
      return state;
  }
};
