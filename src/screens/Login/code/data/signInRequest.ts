import { allBucketIdSelectors } from '@/store/buckets';
import { selectCampaign, selectChannelId, selectMediaSource } from '@/store/selectors/deeplinkInfo';
import { MEDIA_SOURCE } from '@/store/slices/data/deeplinkInfo';
import { getState } from '@/store/storeRef';

/** With this media source another user's invitation brought the person, and the campaign names them. */
const getReferralAttributionParams = ({
  mediaSource,
  campaign,
}: {
  mediaSource: string;
  campaign: string;
}) =>
  mediaSource === MEDIA_SOURCE.APP_REFERRAL_FROM_OTHER_USER
    ? { source: 'APP_USER_REFERRAL', referrer_id: campaign }
    : {};

/** What every kind of sign-in tells about where the person came from. */
export const originOfSignIn = () => {
  const state = getState();
  return {
    channel_id: selectChannelId(state),
    experiment_buckets: allBucketIdSelectors(state),
    ...getReferralAttributionParams({
      mediaSource: selectMediaSource(state),
      campaign: selectCampaign(state),
    }),
  };
};
