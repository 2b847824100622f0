/*
 * Defines the options that the introduction offers and decides which of its three forms a user
 * sees. The form depends on the web signup flow, the bucket and the platform, while the wording of
 * the statements option depends on the installed build.
 */
import { CONNECT_STATEMENT_BUCKET_ID, WEB_SIGNUP_FLOW } from '@/constants/buckets';
import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';

export type IntroOption = { id: number; title: string; subTitle: string };

/**
 * A pressed row reports only its id, so the ids must differ; they need not be consecutive.
 */
export const OPTION_ID = { LINK: 1, STATEMENTS: 2, DEMO_BANK: 4 } as const;

export const LINK_OPTION: IntroOption = {
  id: OPTION_ID.LINK,
  title: 'Connect your statements',
  subTitle: 'Takes 30 seconds',
};

export const DEMO_BANK_OPTION: IntroOption = {
  id: OPTION_ID.DEMO_BANK,
  title: 'link a Velmor Dummy Account',
  subTitle: 'Takes 10-20 seconds',
};

/** The way to bring expenses without linking a bank. */
export const getNonPlaidOptionConfig = (): IntroOption => ({
  id: OPTION_ID.STATEMENTS,
  ...(shouldShowUploadStatementsFlow()
    ? { title: 'Upload PDF statements', subTitle: 'Takes 5-10 minutes' }
    : { title: 'Email your statements', subTitle: 'Takes 20-30 minutes' }),
});

/**
 * Typed as unknown so that includes also accepts a null or undefined flow.
 */
const AUTOMATE_TAXES_FLOWS: readonly unknown[] = [
  WEB_SIGNUP_FLOW.AUTOMATE_TAXES_CALC_1099,
  WEB_SIGNUP_FLOW.AUTOMATE_TAXES_QUARTERLY_TAX_CALCULATOR,
  WEB_SIGNUP_FLOW.AUTOMATE_TAXES_SELF_EMPLOYMENT_TAX_CALCULATOR,
];

export const isUserFromAutomateTaxesWebFlow = (webSignupFlow?: string | null): boolean =>
  AUTOMATE_TAXES_FLOWS.includes(webSignupFlow);

export type IntroVariant = 'web' | 'radio' | 'buttons';

/**
 * The order is the priority: the web flow beats every bucket, and ONB_REVAMP gives 'radio' on all
 * platforms. GIGMOOR_AFFILIATE without such a flow gives 'buttons' on iOS and 'radio' elsewhere.
 */
export const chooseVariant = (
  bucketId: number | null | undefined,
  webSignupFlow: string | null | undefined,
  isIOS: boolean,
): IntroVariant => {
  const { ONB_REVAMP, GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN } = CONNECT_STATEMENT_BUCKET_ID;
  if (isUserFromAutomateTaxesWebFlow(webSignupFlow)) return 'web';
  if (bucketId === ONB_REVAMP) return 'radio';
  const isOnTrial = bucketId === GIGMOOR_AFFILIATE || bucketId === SIGN_UP_AS_FIRST_SCREEN;
  return isOnTrial && !isIOS ? 'radio' : 'buttons';
};
