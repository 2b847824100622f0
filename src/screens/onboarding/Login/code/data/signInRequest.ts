import { getReferralAttributionParams } from '@/services/referralAttribution';
import { allBucketIdSelectors } from '@/store/buckets';
import { selectCampaign, selectChannelId, selectMediaSource } from '@/store/selectors/deeplinkInfo';
import { getState } from '@/store/storeRef';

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
