/*
 * Fetches the user's referral links, chooses one by experiment bucket, and persists it. A flag in
 * module memory, not in the store, keeps the guarded thunk from asking twice.
 */
import { REFER_AND_EARN_EXPERIMENT_BUCKET_ID } from '@/constants/buckets';
import { captureSentryException } from '@/services/analytics/sinks';
import { getReferralLink } from '@/services/api/users';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import type { Thunk } from '@/store/storeRef';

const { REDIRECT_TO_APP_COPIES_FRIENDS, REDIRECT_TO_APP_COPIES_SOLO } =
  REFER_AND_EARN_EXPERIMENT_BUCKET_ID;
const BUCKETS_LEADING_TO_APP: readonly number[] = [
  REDIRECT_TO_APP_COPIES_FRIENDS,
  REDIRECT_TO_APP_COPIES_SOLO,
];

/** In this run of the app, for whoever signed in last. */
let isAsked = false;

export const dispatchReferralLink = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Set before the first await, so a guarded call made while the request runs sends no second one.
  isAsked = true;
  try {
    const { app_referral_link, referral_link } = (await getReferralLink()).data;
    // Read after the reply, so a bucket that arrived meanwhile counts.
    const { referAndEarnExperimentBucketId } = getState().bucketInfo;
    const leadsToApp = BUCKETS_LEADING_TO_APP.includes(referAndEarnExperimentBucketId);
    // The bucket sets only the preference; if the preferred link is absent, the other one is used.
    const link = leadsToApp
      ? app_referral_link || referral_link
      : referral_link || app_referral_link;
    // An older link is worth more than none.
    if (link) dispatch(savePersistedData(PERSIST_REDUX_PATHS.referralLink, link));
  } catch (error) {
    // Lets the next guarded call try again.
    isAsked = false;
    captureSentryException(error, 'FailedToGetReferralLink');
  }
};

export const fetchReferralLinkIfNeeded = (): Thunk<void> => (dispatch) => {
  if (!isAsked) void dispatch(dispatchReferralLink());
};
