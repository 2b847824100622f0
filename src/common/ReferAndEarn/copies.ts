import { REFER_AND_EARN_BUCKET_ID, REFER_AND_EARN_EXPERIMENT_BUCKET_ID } from '@/constants/buckets';
import { getState } from '@/store/storeRef';

/** The places that invite people to recommend the app. */
export const REFER_AND_EARN_FLOWS = { EXPORT_DATA: 'EXPORT_DATA' } as const;
export type ReferAndEarnFlow = keyof typeof REFER_AND_EARN_FLOWS;

const FRIENDS: Record<ReferAndEarnFlow, string> = {
  EXPORT_DATA: 'Export the joy of tax savings\n& {{earn $25|SemiBold}} 😍',
};
const SOLO: Record<ReferAndEarnFlow, string> = {
  EXPORT_DATA: 'Export the magic of tax\nsavings, {{earn $25|SemiBold}} 😍',
};

const { REDIRECT_TO_WEB_COPIES_FRIENDS, REDIRECT_TO_APP_COPIES_FRIENDS } =
  REFER_AND_EARN_EXPERIMENT_BUCKET_ID;

export const isReferAndEarnEnabled = () =>
  getState().bucketInfo.referAndEarnSwitch === REFER_AND_EARN_BUCKET_ID.ON;

export const getReferEarnHeadline = (flow: ReferAndEarnFlow) => {
  const bucket = getState().bucketInfo.referAndEarnExperimentBucketId;
  const isForFriends =
    bucket === REDIRECT_TO_WEB_COPIES_FRIENDS || bucket === REDIRECT_TO_APP_COPIES_FRIENDS;
  return (isForFriends ? FRIENDS : SOLO)[flow];
};
