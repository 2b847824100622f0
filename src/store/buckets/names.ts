export const ONB_BUCKET_NAMES = {
  onbFlow: 'onbBucketId',
  preSignup: 'preSignupBucketId',
  connectStatementFlow: 'connectStatementBucketId',
  postPlaid: 'postPlaidBucketId',
  gtsFlow: 'gtsBucketId',
} as const;

export const INDEPENDENT_BUCKET_NAMES = {
  plaidDropOff: 'plaidDropOffBucketId',
  referAndEarnExperiment: 'referAndEarnExperimentBucketId',
  askAI: 'askAI',
  cpaReport: 'cpaReport',
  cpaReviewExpensesExperiment: 'cpaReviewExpensesExperimentBucketId',
  possibleFlowExperiment: 'possibleFlowExperiment',
  referAndEarnSwitch: 'referAndEarnSwitch',
  taxCalculatorSwitch: 'taxCalculatorSwitch',
} as const;

/** The key of a bucket names it everywhere: in the store, in remote configuration and in reports. */
export const BUCKET_NAMES = { ...ONB_BUCKET_NAMES, ...INDEPENDENT_BUCKET_NAMES } as const;

export type OnbBucketKey = (typeof ONB_BUCKET_NAMES)[keyof typeof ONB_BUCKET_NAMES];
export type BucketKey = (typeof BUCKET_NAMES)[keyof typeof BUCKET_NAMES];

/** Under these names the store keeps whether a bucket has been set on this device. */
export type BucketSetFlag =
  | 'isOnbBucketSet'
  | 'isPreSignupBucketSet'
  | 'isConnectStatementBucketSet'
  | 'isPostPlaidBucketSet'
  | 'isGtsBucketSet'
  | 'isPlaidDropOffBucketSet'
  | 'isReferAndEarnExperimentBucketSet'
  | 'isAskAIBucketSet'
  | 'isCPAReportBucketSet'
  | 'isCpaReviewExpensesBucketSet'
  | 'isPossibleFlowBucketSet'
  | 'isReferAndEarnBucketSet'
  | 'isTaxCalculatorBucketSet';
