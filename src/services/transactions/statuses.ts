import {
  ITEMIZED_OBSOLETE,
  SET_TRANSACTIONS_IDLE,
  SET_TRANSACTIONS_PENDING,
  TXN_TOTAL_SUMMARY_OBSOLETE,
} from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export const setTransactionsPending = (): Action => ({ type: SET_TRANSACTIONS_PENDING });
/** Screens that show transactions then load them again. */
export const setTransactionsIdle = (): Action => ({ type: SET_TRANSACTIONS_IDLE });
/** Screens that show the totals then load them again. */
export const setTxnTotalSummaryObsolete = (): Action => ({ type: TXN_TOTAL_SUMMARY_OBSOLETE });
/** Of all years: each is loaded again once somebody looks at it. */
export const setItemizedObsolete = (): Action => ({ type: ITEMIZED_OBSOLETE });
