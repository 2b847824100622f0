/*
 * Stores the experiment values of this device, each beside a flag that tells a value that was set
 * from a default. The bucket table supplies the keys, the defaults and the flag names, so the
 * initial state follows the table. An action is translated to its bucket key, and withBucket then
 * writes value and flag together. The single old bucketId bypasses this and has no flag.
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
} from '../actionTypes';
import type { BucketKey, BucketSetFlag } from '../buckets/names';
import { BUCKET_NAME_DATA_MAP } from '../buckets/table';

/** The value of every experiment, and whether it has been set on this device. */
export type ExperimentBucketSet = Record<BucketKey, number> &
  Record<BucketSetFlag, boolean> & {
    /** The single experiment of older versions of the app. */
    bucketId: number | null;
  };

const entries = Object.entries(BUCKET_NAME_DATA_MAP);

/**
 * Object.fromEntries loses the exact key names, hence the cast. Every table entry contributes two
 * keys: its own with the default value, and its isBucketSetName with false.
 */
export const initialState = {
  ...Object.fromEntries(entries.map(([key, bucket]) => [key, bucket.defaultBucketValue])),
  ...Object.fromEntries(entries.map(([, bucket]) => [bucket.isBucketSetName, false])),
  bucketId: null,
} as ExperimentBucketSet;

export type BucketIdAction = {
  type:
    | typeof SET_ONB_BUCKET_ID
    | typeof SET_PRE_SIGNUP_BUCKET_ID
    | typeof SET_POST_PLAID_BUCKET_ID
    | typeof SET_PLAID_DROP_OFF_BUCKET_ID
    | typeof SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID
    | typeof SET_ASK_AI_BUCKET_ID
    | typeof SET_CPA_REPORT_BUCKET_ID
    | typeof SET_CPA_REVIEW_EXPENSES_BUCKET_ID
    | typeof SET_POSSIBLE_FLOW_BUCKET_ID
    | typeof SET_REFER_AND_EARN_BUCKET_ID
    | typeof SET_TAX_CALCULATOR_TOOLS_BUCKET_ID;
  bucketId: number;
};

/** Two of the actions carry the value under the name of their bucket. */
export type BucketInfoAction =
  | BucketIdAction
  | { type: typeof SET_CONNECT_STATEMENT_BUCKET_ID; connectStatementBucketId: number }
  | { type: typeof SET_GTS_BUCKET_ID; gtsBucketId: number }
  | { type: typeof SET_DEPRECATED_BUCKET_ID; bucketId?: number };

/**
 * The Record type demands an entry for every type in BucketIdAction, so an action added there
 * without a bucket fails to compile.
 */
const BUCKET_OF_ACTION: Readonly<Record<BucketIdAction['type'], BucketKey>> = {
  [SET_ONB_BUCKET_ID]: 'onbBucketId',
  [SET_PRE_SIGNUP_BUCKET_ID]: 'preSignupBucketId',
  [SET_POST_PLAID_BUCKET_ID]: 'postPlaidBucketId',
  [SET_PLAID_DROP_OFF_BUCKET_ID]: 'plaidDropOffBucketId',
  [SET_REFER_AND_EARN_EXPERIMENT_BUCKET_ID]: 'referAndEarnExperimentBucketId',
  [SET_ASK_AI_BUCKET_ID]: 'askAI',
  [SET_CPA_REPORT_BUCKET_ID]: 'cpaReport',
  [SET_CPA_REVIEW_EXPENSES_BUCKET_ID]: 'cpaReviewExpensesExperimentBucketId',
  [SET_POSSIBLE_FLOW_BUCKET_ID]: 'possibleFlowExperiment',
  [SET_REFER_AND_EARN_BUCKET_ID]: 'referAndEarnSwitch',
  [SET_TAX_CALCULATOR_TOOLS_BUCKET_ID]: 'taxCalculatorSwitch',
};

/**
 * The flag is raised even when the value equals the default. For askAI and value 2, the result has
 * askAI: 2 and true under the flag name that the table lists for askAI.
 */
const withBucket = (state: ExperimentBucketSet, key: BucketKey, value: number) => ({
  ...state,
  [key]: value,
  [BUCKET_NAME_DATA_MAP[key].isBucketSetName]: true,
});

export const bucketInfo = (state = initialState, action: BucketInfoAction): ExperimentBucketSet => {
  switch (action.type) {
    case SET_CONNECT_STATEMENT_BUCKET_ID:
      return withBucket(state, 'connectStatementBucketId', action.connectStatementBucketId);
    case SET_GTS_BUCKET_ID:
      return withBucket(state, 'gtsBucketId', action.gtsBucketId);
    case SET_DEPRECATED_BUCKET_ID:
      // Only an absent value becomes null; 0 is kept as 0.
      return { ...state, bucketId: action.bucketId ?? null };
    default: {
      // Actions of other slices come here too.
      const key = BUCKET_OF_ACTION[action.type];
      // The type promises a key for every action, but at run time a foreign type yields undefined,
      // and the state must then come back unchanged.
      return key ? withBucket(state, key, action.bucketId) : state;
    }
  }
};
