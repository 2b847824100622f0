/*
 * Holds the referral wording for each flow in two sets and picks one by the user's experiment
 * bucket. Whether the feature is on is a separate check of another bucket, and choosing the copies
 * does not look at it. Both functions read the store at the moment they are called.
 */
import { REFER_AND_EARN_BUCKET_ID, REFER_AND_EARN_EXPERIMENT_BUCKET_ID } from '@/constants/buckets';
import { getState } from '@/store/storeRef';
import type { TextDecoratorProps } from '../TextDecorator';
import { themeColor } from '../theme';

/** The places that invite people to recommend the app. */
export const REFER_AND_EARN_FLOWS = {
  EXPORT_DATA: 'EXPORT_DATA',
  TAX_RECOMMENDATION: 'TAX_RECOMMENDATION',
} as const;
export type ReferAndEarnFlow = keyof typeof REFER_AND_EARN_FLOWS;

type ReferEarnCopy = { h1: TextDecoratorProps; h2?: TextDecoratorProps };
/**
 * A Record needs an entry for every flow, so a flow added to REFER_AND_EARN_FLOWS fails to compile
 * until both sets have words for it.
 */
type Copies = Record<ReferAndEarnFlow, ReferEarnCopy>;

/**
 * Double braces mark a stretch with a look of its own: the words come first, then its settings
 * after bars.
 */
const yourTurn: TextDecoratorProps = {
  value: "It's {{your turn|color|dashboardGreen}} to recommend! 😎",
  type: 'H6',
  fontWeight: 'ExtraBold',
  center: true,
};
const underYourTurn = { type: 'BASE', center: true, color: themeColor.offWhite } as const;

const FRIENDS: Copies = {
  EXPORT_DATA: { h1: { value: 'Export the joy of tax savings\n& {{earn $25|SemiBold}} 😍' } },
  TAX_RECOMMENDATION: {
    h1: yourTurn,
    h2: {
      ...underYourTurn,
      value: 'Invite your friends & get {{$25|ExtraBold|color|white}} per successful referral',
    },
  },
};
const SOLO: Copies = {
  EXPORT_DATA: { h1: { value: 'Export the magic of tax\nsavings, {{earn $25|SemiBold}} 😍' } },
  TAX_RECOMMENDATION: {
    h1: yourTurn,
    h2: {
      ...underYourTurn,
      value: 'Invite your freelancer community & earn {{$25|ExtraBold}}.',
    },
  },
};

const { REDIRECT_TO_WEB_COPIES_FRIENDS, REDIRECT_TO_APP_COPIES_FRIENDS } =
  REFER_AND_EARN_EXPERIMENT_BUCKET_ID;

export const isReferAndEarnEnabled = () =>
  getState().bucketInfo.referAndEarnSwitch === REFER_AND_EARN_BUCKET_ID.ON;

/**
 * Just the two FRIENDS buckets get that set; any other bucket, or none at all, falls back to SOLO.
 */
export const getReferEarnCopies = (flow: ReferAndEarnFlow): ReferEarnCopy => {
  const bucket = getState().bucketInfo.referAndEarnExperimentBucketId;
  const isForFriends =
    bucket === REDIRECT_TO_WEB_COPIES_FRIENDS || bucket === REDIRECT_TO_APP_COPIES_FRIENDS;
  return (isForFriends ? FRIENDS : SOLO)[flow];
};
