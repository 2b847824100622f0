/*
 * Stores the experiment values and, beside each, a flag telling a value that was set from a mere
 * default. An action type is looked up to find its bucket, then the value and the flag are written
 * in one step. The older single bucketId takes a path of its own and has no such flag.
 */
import {
  SET_ASK_AI_BUCKET_ID,
  SET_CONNECT_STATEMENT_BUCKET_ID,
  SET_CPA_REPORT_BUCKET_ID,
  SET_CPA_REVIEW_EXPENSES_BUCKET_ID,
  SET_DEPRECATED_BUCKET_ID,
  SET_GTS_BUCKET_ID,
  SET_ONB_BUCKET_ID,
  SET_PLAID_DROP_OFF_BUCKET_ID,
  SET_POSSIBLE_FLOW_BUCKET_ID,
  SET_POST_PLAID_BUCKET_ID,
  SET_PRE_SIGNUP_BUCKET_ID,
  SET_REFER_AND_EARN_BUCKET_ID,
  SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID,
  SET_TAX_CALCULATOR_TOOLS_BUCKET_ID,
} from '@/store/actionTypes';
import type { BucketKey } from '@/store/buckets/names';
import { BUCKET_NAME_DATA_MAP, type BucketSetFlag } from '@/store/buckets/table';
import type { Action } from '@/store/storeRef';

/** The value of every experiment, and whether it has been set on this device. */
export type ExperimentBucketSet = Record<BucketKey, number> &
  Record<BucketSetFlag, boolean> & {
    /** The single experiment of older versions of the app. */
    bucketId: number | null;
  };

const entries = Object.entries(BUCKET_NAME_DATA_MAP);

/**
 * Defaults come from the bucket table with their flags false, so a default is never mistaken for a
 * value that was set, even when the numbers are equal.
 */
export const initialState = {
  ...Object.fromEntries(entries.map(([key, bucket]) => [key, bucket.defaultBucketValue])),
  ...Object.fromEntries(entries.map(([, bucket]) => [bucket.isBucketSetName, false])),
  bucketId: null,
} as ExperimentBucketSet;

/**
 * Links each action to the state key it writes. An action type without a row leaves the state
 * untouched.
 */
const BUCKET_OF_ACTION = new Map<string, BucketKey>([
  [SET_ONB_BUCKET_ID, 'onbBucketId'],
  [SET_PRE_SIGNUP_BUCKET_ID, 'preSignupBucketId'],
  [SET_CONNECT_STATEMENT_BUCKET_ID, 'connectStatementBucketId'],
  [SET_POST_PLAID_BUCKET_ID, 'postPlaidBucketId'],
  [SET_GTS_BUCKET_ID, 'gtsBucketId'],
  [SET_PLAID_DROP_OFF_BUCKET_ID, 'plaidDropOffBucketId'],
  [SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID, 'referAndEarnExperimentBucketId'],
  [SET_ASK_AI_BUCKET_ID, 'askAI'],
  [SET_CPA_REPORT_BUCKET_ID, 'cpaReport'],
  [SET_CPA_REVIEW_EXPENSES_BUCKET_ID, 'cpaReviewExpensesExperimentBucketId'],
  [SET_POSSIBLE_FLOW_BUCKET_ID, 'possibleFlowExperiment'],
  [SET_REFER_AND_EARN_BUCKET_ID, 'referAndEarnSwitch'],
  [SET_TAX_CALCULATOR_TOOLS_BUCKET_ID, 'taxCalculatorSwitch'],
]);

/** Two of the actions carry the value under the name of their bucket. */
const carriedValue = (key: BucketKey, action: Action): number =>
  key === 'connectStatementBucketId' || key === 'gtsBucketId' ? action[key] : action.bucketId;

export const bucketInfo = (state = initialState, action: Action): ExperimentBucketSet => {
  // This type has no row in the map, so without this branch the lookup below would drop it. The ??
  // keeps a bucket of 0 and turns only a missing value into null.
  if (action.type === SET_DEPRECATED_BUCKET_ID) {
    return { ...state, bucketId: action.bucketId ?? null };
  }
  const key = BUCKET_OF_ACTION.get(action.type);
  if (!key) return state;
  return {
    ...state,
    [key]: carriedValue(key, action),
    [BUCKET_NAME_DATA_MAP[key].isBucketSetName]: true,
  };
};
