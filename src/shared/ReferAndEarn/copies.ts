/*
 * Holds the texts that invite users to refer others, in two full sets: one speaks of friends, the
 * other of fellow freelancers. getReferEarnCopies picks the set by the experiment bucket in the
 * store and then the entry by flow, while isReferAndEarnEnabled reads a separate switch. Both read
 * the store when called, so neither makes a component render again when a bucket changes. Small
 * helpers above the sets give texts of the same rank the same look.
 */
import { REFER_AND_EARN_BUCKET_ID, REFER_AND_EARN_EXPERIMENT_BUCKET_ID } from '@/constants/buckets';
import type { TextDecoratorProps } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { getState } from '@/store/storeRef';

/** The places that invite people to recommend the app. */
export const REFER_AND_EARN_FLOWS = {
  INVITE_SCREEN: 'INVITE_SCREEN',
  POST_POSSIBLE_COMPLETE: 'POST_POSSIBLE_COMPLETE',
  MORE_TAB: 'MORE_TAB',
  HOME_SCREEN: 'HOME_SCREEN',
  TAX_RECOMMENDATION: 'TAX_RECOMMENDATION',
  INCOME_TRACKER: 'INCOME_TRACKER',
  EXPORT_DATA: 'EXPORT_DATA',
} as const;
/**
 * Keys and values are equal, so REFER_AND_EARN_FLOWS.MORE_TAB can be passed wherever this type is
 * asked for.
 */
export type ReferAndEarnFlow = keyof typeof REFER_AND_EARN_FLOWS;

/**
 * The type does not tell which flows have which optional parts: steps are given for INVITE_SCREEN
 * alone, and EXPORT_DATA has nothing but h1.
 */
export type ReferEarnCopy = {
  h1: TextDecoratorProps;
  h2?: TextDecoratorProps;
  /** On the invite pill. */
  cta?: TextDecoratorProps;
  /** How an invitation becomes a reward. */
  steps?: readonly string[];
};

/**
 * The value is not wrapped, so a headline can mark single words itself, as in
 * {{champion|color|dashboardGreen}}.
 */
const headline = (value: string): TextDecoratorProps => ({
  value,
  type: 'L',
  fontWeight: 'SemiBold',
});
/**
 * Colours the whole line through the markup: below('Hello') gives {{Hello|color|silver}}. The
 * texts passed to it are plain, without marked words of their own.
 */
const below = (value: string): TextDecoratorProps => ({
  value: `{{${value}|color|silver}}`,
  type: 'S',
});
/**
 * Wraps the whole text as below does, but in black, to be read on the white pill.
 */
const pill = (value: string): TextDecoratorProps => ({
  value: `{{${value}|color|black}}`,
  type: 'S',
  fontWeight: 'Medium',
});
const yourTurn: TextDecoratorProps = {
  value: "It's {{your turn|color|dashboardGreen}} to recommend! 😎",
  type: 'H6',
  fontWeight: 'ExtraBold',
  center: true,
};
/**
 * Only the look, to be spread before a value is added. Without "as const" the type would widen to
 * string and no longer fit TextDecoratorProps.
 */
const underYourTurn = { type: 'BASE', center: true, color: themeColor.offWhite } as const;

const taxHero: TextDecoratorProps = {
  value: 'Be a tax hero & {{earn $25!|color|dashboardGreen}}',
  type: 'H6',
  fontWeight: 'SemiBold',
  center: true,
};
const underTaxHero = { type: 'BASE', center: true, color: themeColor.silver } as const;
/**
 * Last step of the invite screen in both sets. The $25 is written out here, in taxHero and in many
 * single texts, so another amount has to be changed in each of them.
 */
const THANKS = 'We gift you a $25 Amazon voucher\nas a token of thanks';

/**
 * A Record over all flows: a flow added to REFER_AND_EARN_FLOWS does not compile until both sets
 * have an entry for it.
 */
type Copies = Record<ReferAndEarnFlow, ReferEarnCopy>;

const FRIENDS: Copies = {
  MORE_TAB: {
    h1: headline('Win-Win Alert! 🤑'),
    h2: below('Score $25 in rewards & help your friends save thousands on taxes.'),
    cta: pill('Invite friends now'),
  },
  HOME_SCREEN: {
    h1: headline('Be a tax-saving {{champion|color|dashboardGreen}} 🏆'),
    h2: below('Help your friends discover valuable tax deductions & earn $25'),
    cta: pill('Invite now'),
  },
  TAX_RECOMMENDATION: {
    h1: yourTurn,
    h2: {
      ...underYourTurn,
      value: 'Invite your friends & get {{$25|ExtraBold|color|white}} per successful referral',
    },
  },
  INCOME_TRACKER: {
    h1: headline('Help your friends get their {{income on track|color|dashboardGreen}}'),
    h2: below('Earn a $25 reward for every successful referral'),
    cta: pill('Invite now'),
  },
  POST_POSSIBLE_COMPLETE: {
    h1: {
      value: 'Friends help friends uncover {{hidden deductions|color|dashboardGreen}} 💸',
      type: 'H5',
      fontWeight: 'SemiBold',
    },
    h2: {
      value: 'Invite friends now & earn $25 per successful referral.',
      color: themeColor.offWhite,
    },
    cta: { value: 'Invite & earn' },
  },
  INVITE_SCREEN: {
    h1: taxHero,
    h2: { ...underTaxHero, value: 'Invite friends & help them save on taxes' },
    steps: [
      'Invite your friend to Velmor',
      'Your friend installs the app\nand you earn the reward',
      THANKS,
    ],
  },
  EXPORT_DATA: { h1: { value: 'Export the joy of tax savings\n& {{earn $25|SemiBold}} 😍' } },
};
/**
 * Also the set for users whose bucket is not known, as getReferEarnCopies falls back to it.
 */
const SOLO: Copies = {
  MORE_TAB: {
    h1: headline('Win-Win Alert! 🤑'),
    h2: below('Help solopreneurs save on taxes & earn $25!'),
    cta: pill('Invite now'),
  },
  HOME_SCREEN: {
    h1: headline('Be a tax-saving {{champion|color|dashboardGreen}} 🏆'),
    h2: below('Help fellow 1099ers maximize their tax savings.'),
    cta: pill('Invite now'),
  },
  TAX_RECOMMENDATION: {
    h1: yourTurn,
    h2: {
      ...underYourTurn,
      value: 'Invite your freelancer community & earn {{$25|ExtraBold}}.',
    },
  },
  INCOME_TRACKER: {
    h1: headline(
      'Help 1099ers {{simplify|color|dashboardGreen}} their {{income tracking|color|dashboardGreen}}',
    ),
    h2: below('Invite & earn $25 per successful referral.'),
    cta: pill('Invite now'),
  },
  POST_POSSIBLE_COMPLETE: {
    h1: {
      value: 'Help your 1099er community {{unlock hidden deductions|color|dashboardGreen}} 💪',
      type: 'H5',
      fontWeight: 'SemiBold',
    },
    h2: { value: 'Invite fellow 1099ers & get $25!', color: themeColor.offWhite },
    cta: { value: 'Invite now' },
  },
  INVITE_SCREEN: {
    h1: taxHero,
    h2: { ...underTaxHero, value: 'Share the secret of tax savings with fellow solopreneurs' },
    steps: [
      'Invite your peers to Velmor',
      'Your peer installs the app\nand you earn the reward',
      THANKS,
    ],
  },
  EXPORT_DATA: { h1: { value: 'Export the magic of tax\nsavings, {{earn $25|SemiBold}} 😍' } },
};

const { REDIRECT_TO_WEB_COPIES_FRIENDS, REDIRECT_TO_APP_COPIES_FRIENDS } =
  REFER_AND_EARN_EXPERIMENT_BUCKET_ID;

/**
 * Anything but the ON bucket, also a missing one, counts as off.
 */
export const isReferAndEarnEnabled = () =>
  getState().bucketInfo.referAndEarnSwitch === REFER_AND_EARN_BUCKET_ID.ON;

export const getReferEarnCopies = (flow: ReferAndEarnFlow): ReferEarnCopy => {
  const bucket = getState().bucketInfo.referAndEarnExperimentBucketId;
  // Two buckets lead to the friends' texts, as they differ in where the invitation redirects and
  // not in wording.
  const isForFriends =
    bucket === REDIRECT_TO_WEB_COPIES_FRIENDS || bucket === REDIRECT_TO_APP_COPIES_FRIENDS;
  return (isForFriends ? FRIENDS : SOLO)[flow];
};
