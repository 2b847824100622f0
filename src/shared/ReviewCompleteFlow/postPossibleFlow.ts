/** What the backend may let follow the review. */
export const POST_POSSIBLE_COMPLETE_FLOW = {
  SET_UP_REMINDER: 'SET_UP_REMINDER',
  RATE_US: 'RATE_US',
  TAX_FILING_NOT_STARTED: 'TAX_FILING_NOT_STARTED',
  TAX_FILING_ONGOING: 'TAX_FILING_ONGOING',
  TAX_EXTENSION_FILED: 'TAX_EXTENSION_FILED',
  NEW_USER_NOT_FILED_TAXES: 'NEW_USER_NOT_FILED_TAXES',
  QTC: 'QTC',
  REFER_EARN_WELCOME: 'REFER_EARN_WELCOME',
  TAX_RECOMMENDATION: 'TAX_RECOMMENDATION',
  IMAGE_REWARD: 'IMAGE_REWARD',
  CPA_REVIEW_EXPENSES: 'CPA_REVIEW_EXPENSES',
  TAX_FILING_15_OCT_FLOW: 'TAX_FILING_15_OCT_FLOW',
  SET_ASIDE_RESULT: 'SET_ASIDE_RESULT',
} as const;

const F = POST_POSSIBLE_COMPLETE_FLOW;

/**
 * Typed as plain strings so that includes accepts any flow the backend sends. One that is not
 * listed, even an unknown one, keeps its home button.
 */
const WITHOUT_HOME: readonly string[] = [
  F.TAX_FILING_NOT_STARTED,
  F.TAX_FILING_ONGOING,
  F.NEW_USER_NOT_FILED_TAXES,
  F.REFER_EARN_WELCOME,
  F.CPA_REVIEW_EXPENSES,
];

/** Some steps are so important that the way home is not offered beside them. */
export const hasHomeButton = (flow: string): boolean => !WITHOUT_HOME.includes(flow);

export type PostPossibleFlow = { flow: string; deeplink: string; flowCta: string };

/**
 * Each field of a reply that can't be used is replaced by the one from here, on its own and not
 * all three together.
 */
export const DEFAULT_FLOW: PostPossibleFlow = {
  flow: F.IMAGE_REWARD,
  deeplink: '/IMAGE_REWARD',
  flowCta: 'Continue',
};

const IN_APP_PATH = /^\/(?!\/)/;

/**
 * Numbers, null and empty texts all give the fallback.
 */
const textOr = (value: unknown, fallback: string) =>
  typeof value === 'string' && value !== '' ? value : fallback;

/** Takes from the reply what this version of the app can follow. */
export const readPostPossibleFlow = (
  reply: Record<string, unknown> | null | undefined,
  canOpen: (path: string) => boolean,
): PostPossibleFlow => {
  // The pattern is tested first, so canOpen is asked only about paths within the app.
  const deeplink = textOr(reply?.deeplink, '');
  return {
    flow: textOr(reply?.flow_enum, DEFAULT_FLOW.flow),
    flowCta: textOr(reply?.flow_readable_string, DEFAULT_FLOW.flowCta),
    deeplink: IN_APP_PATH.test(deeplink) && canOpen(deeplink) ? deeplink : DEFAULT_FLOW.deeplink,
  };
};
