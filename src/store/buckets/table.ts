/*
 * Holds one descriptor per bucket, so that code can treat all buckets alike: look up the key,
 * check a value against the known ones, then dispatch what the descriptor's setter returns. A
 * second map leads from an onboarding value to the values of its whole family. Both are built once
 * when the module loads and hold no state; the current values and set flags live in the store.
 */
import {
  ASK_AI_SWITCH,
  CONNECT_STATEMENT_BUCKET_ID,
  CPA_REPORT,
  CPA_REVIEW_EXPENSES_BUCKET_ID,
  GTS_BUCKET_ID,
  ONB_BUCKET_ID,
  PLAID_DROP_OFF_BUCKETS,
  POSSIBLE_FLOW_BUCKET,
  POST_PLAID_BUCKETS,
  PRE_SIGNUP_BUCKETS,
  REFER_AND_EARN_BUCKET_ID,
  REFER_AND_EARN_EXPERIMENT_BUCKET_ID,
  TAX_CALCULATOR_TOOLS_BUCKET,
} from '@/constants/buckets';
import type { Action, Thunk } from '@/store/storeRef';
import type { BucketKey, BucketSetFlag, OnbBucketKey } from './names';
import * as setters from './setters';

/**
 * What generic code needs to know about a bucket without naming it. The value, the flag and the
 * setter must belong to the same bucket: the types accept any flag and any setter, so a mix-up
 * compiles and shows only in the test that dispatches each setter.
 */
export type BucketDescriptor = {
  /** Whether a later start may replace a value that is already set. */
  isOverridingAllowed: boolean;
  /**
   * The full list of accepted numbers. A value missing here is refused by isValueOfBucket, and a
   * link that carries it has no effect.
   */
  bucketValues: Readonly<Record<string, number>>;
  /**
   * The flag, not the value, tells whether a bucket was set, since a bucket may well be set to its
   * default.
   */
  isBucketSetName: BucketSetFlag;
  /**
   * Returns something to dispatch and changes nothing by itself. Some buckets give a thunk, so it
   * has to go through the store's own dispatch, which runs functions.
   */
  setBucketId: (value: number) => Action | Thunk<void>;
  /**
   * What the store starts with while the flag is still false. It has to be one of bucketValues.
   */
  defaultBucketValue: number;
};

/**
 * The "satisfies" check demands an entry for every bucket key and still keeps the exact type of
 * each entry. A new bucket therefore needs its key and flag in the names, a setter and an entry
 * here, in the same order as in BUCKET_NAMES, which a test compares. The four switches allow
 * overriding; the nine others do not.
 */
export const BUCKET_NAME_DATA_MAP = {
  onbBucketId: {
    isOverridingAllowed: false,
    bucketValues: ONB_BUCKET_ID,
    isBucketSetName: 'isOnbBucketSet',
    setBucketId: setters.setOnbBucketId,
    defaultBucketValue: ONB_BUCKET_ID.OFF,
  },
  preSignupBucketId: {
    isOverridingAllowed: false,
    bucketValues: PRE_SIGNUP_BUCKETS,
    isBucketSetName: 'isPreSignupBucketSet',
    setBucketId: setters.setPreSignupBucketIdAndInitialPreSignupQuestion,
    defaultBucketValue: PRE_SIGNUP_BUCKETS.ONB_REVAMP,
  },
  connectStatementBucketId: {
    isOverridingAllowed: false,
    bucketValues: CONNECT_STATEMENT_BUCKET_ID,
    isBucketSetName: 'isConnectStatementBucketSet',
    setBucketId: setters.setConnectStatementBucketId,
    defaultBucketValue: CONNECT_STATEMENT_BUCKET_ID.ONB_REVAMP,
  },
  postPlaidBucketId: {
    isOverridingAllowed: false,
    bucketValues: POST_PLAID_BUCKETS,
    isBucketSetName: 'isPostPlaidBucketSet',
    setBucketId: setters.setPostPlaidBucketIdAndInitialPostPlaidQuestion,
    defaultBucketValue: POST_PLAID_BUCKETS.ONB_REVAMP,
  },
  gtsBucketId: {
    isOverridingAllowed: false,
    bucketValues: GTS_BUCKET_ID,
    isBucketSetName: 'isGtsBucketSet',
    setBucketId: setters.setGtsBucketId,
    defaultBucketValue: GTS_BUCKET_ID.ONB_REVAMP,
  },
  plaidDropOffBucketId: {
    isOverridingAllowed: false,
    bucketValues: PLAID_DROP_OFF_BUCKETS,
    isBucketSetName: 'isPlaidDropOffBucketSet',
    setBucketId: setters.setPlaidDropOffBucketId,
    defaultBucketValue: PLAID_DROP_OFF_BUCKETS.C,
  },
  referAndEarnExperimentBucketId: {
    isOverridingAllowed: false,
    bucketValues: REFER_AND_EARN_EXPERIMENT_BUCKET_ID,
    isBucketSetName: 'isReferAndEarnExperimentBucketSet',
    setBucketId: setters.setReferAndEarnExperimentBucketId,
    defaultBucketValue: REFER_AND_EARN_EXPERIMENT_BUCKET_ID.REDIRECT_TO_APP_COPIES_SOLO,
  },
  askAI: {
    isOverridingAllowed: true,
    bucketValues: ASK_AI_SWITCH,
    isBucketSetName: 'isAskAIBucketSet',
    setBucketId: setters.setAskAIBucketId,
    defaultBucketValue: ASK_AI_SWITCH.HIDDEN,
  },
  cpaReport: {
    isOverridingAllowed: true,
    bucketValues: CPA_REPORT,
    isBucketSetName: 'isCPAReportBucketSet',
    setBucketId: setters.setCPAReportBucketId,
    defaultBucketValue: CPA_REPORT.HIDDEN,
  },
  cpaReviewExpensesExperimentBucketId: {
    isOverridingAllowed: false,
    bucketValues: CPA_REVIEW_EXPENSES_BUCKET_ID,
    isBucketSetName: 'isCpaReviewExpensesBucketSet',
    setBucketId: setters.setCpaReviewExpensesBucketId,
    defaultBucketValue: CPA_REVIEW_EXPENSES_BUCKET_ID.SCHEDULE_CALL,
  },
  possibleFlowExperiment: {
    isOverridingAllowed: false,
    bucketValues: POSSIBLE_FLOW_BUCKET,
    isBucketSetName: 'isPossibleFlowBucketSet',
    setBucketId: setters.setPossibleFlowBucketId,
    defaultBucketValue: POSSIBLE_FLOW_BUCKET.WITH_LATER_AND_CPA,
  },
  referAndEarnSwitch: {
    isOverridingAllowed: true,
    bucketValues: REFER_AND_EARN_BUCKET_ID,
    isBucketSetName: 'isReferAndEarnBucketSet',
    setBucketId: setters.setReferAndEarnSwitchBucketId,
    defaultBucketValue: REFER_AND_EARN_BUCKET_ID.ON,
  },
  taxCalculatorSwitch: {
    isOverridingAllowed: true,
    bucketValues: TAX_CALCULATOR_TOOLS_BUCKET,
    isBucketSetName: 'isTaxCalculatorBucketSet',
    setBucketId: setters.setTaxCalculatorBucketId,
    defaultBucketValue: TAX_CALCULATOR_TOOLS_BUCKET.OFF,
  },
} as const satisfies Readonly<Record<BucketKey, BucketDescriptor>>;

/** Whether the value is one that the bucket knows; ask before storing anything that came from outside. */
export const isValueOfBucket = (key: BucketKey, value: unknown): value is number =>
  (Object.values(BUCKET_NAME_DATA_MAP[key].bucketValues) as unknown[]).includes(value);

/**
 * Taken from the table, so that a changed default reaches the family too. This is the whole row of
 * OFF and the base of NO_INTENT, which replaces two values: 0, 6, 6, 4, 3 becomes 14, 11, 6, 4, 3.
 * The default of onbBucketId has to stay OFF, or the row stored under OFF would name another
 * experiment.
 */
const onbDefaults: Record<OnbBucketKey, number> = {
  onbBucketId: BUCKET_NAME_DATA_MAP.onbBucketId.defaultBucketValue,
  preSignupBucketId: BUCKET_NAME_DATA_MAP.preSignupBucketId.defaultBucketValue,
  connectStatementBucketId: BUCKET_NAME_DATA_MAP.connectStatementBucketId.defaultBucketValue,
  postPlaidBucketId: BUCKET_NAME_DATA_MAP.postPlaidBucketId.defaultBucketValue,
  gtsBucketId: BUCKET_NAME_DATA_MAP.gtsBucketId.defaultBucketValue,
};

/** The onboarding experiment to the values of its whole family. */
export const ONB_BUCKET_TO_SUB_BUCKET_MAP: ReadonlyMap<
  number,
  Readonly<Record<OnbBucketKey, number>>
> = new Map([
  [ONB_BUCKET_ID.OFF, onbDefaults],
  [
    ONB_BUCKET_ID.ONB_REVAMP,
    {
      onbBucketId: ONB_BUCKET_ID.ONB_REVAMP,
      preSignupBucketId: PRE_SIGNUP_BUCKETS.ONB_REVAMP,
      connectStatementBucketId: CONNECT_STATEMENT_BUCKET_ID.ONB_REVAMP,
      postPlaidBucketId: POST_PLAID_BUCKETS.ONB_REVAMP,
      gtsBucketId: GTS_BUCKET_ID.ONB_REVAMP,
    },
  ],
  [
    ONB_BUCKET_ID.NO_INTENT,
    {
      ...onbDefaults,
      onbBucketId: ONB_BUCKET_ID.NO_INTENT,
      preSignupBucketId: PRE_SIGNUP_BUCKETS.K,
    },
  ],
]);
