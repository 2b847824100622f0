import { MEDIA_SOURCE } from '@/store/slices/deeplinkInfo';

/** With this media source another user's invitation brought the person, and the campaign names them. */
export const getReferralAttributionParams = ({
  mediaSource,
  campaign,
}: {
  mediaSource: string;
  campaign: string;
}) =>
  mediaSource === MEDIA_SOURCE.APP_REFERRAL_FROM_OTHER_USER
    ? { source: 'APP_USER_REFERRAL', referrer_id: campaign }
    : {};
