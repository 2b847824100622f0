/*
 * Turns an accepted sign-in into a session: the token is stored, the store gets the profile and
 * buckets, a returning user's progress is restored, answers are posted and the loads begin. The
 * token comes before the backend calls because they depend on it. A rejection of an awaited step
 * reaches the caller and skips the rest, while the steps marked void run alongside and hold
 * nothing up.
 */
import { USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { setDeeplinkInfoPostLogin } from '@/flows/attribution';
import { restartOtherTabs } from '@/platform/otherTabs';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { restoreLevelsReached } from '@/services/actions/levelsNavigation';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { endYearLook } from '@/services/actions/yearLook';
import { logInfoEvent } from '@/services/analytics/events';
import { setUserPropsForAnalytics } from '@/services/analytics/sinks';
import { logATTPermission } from '@/services/analytics/trackingPermission';
import { annualIncomeRangeMarketingEvent } from '@/services/analytics/userMoments';
import { getAuthToken, setAuthToken } from '@/services/storage/authToken';
import { resumeUnsavedChanges } from '@/services/transactions/changeJournal';
import { persistor } from '@/store';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { setAllWebBucketInfo } from '@/store/slices/webBucketInfo';
import { dispatch, getState } from '@/store/storeRef';
import { SessionNotStored } from './overlay';
import { postPreSignUpAnswers, postUnsentAnswers } from './preSignUpAnswers';
import { startLoads } from './startLoads';
import type { PostLoginArgs } from './types';

const storeToken = async (token: string) => {
  // A write that resolves does not prove that the token was kept, hence the reading back.
  await setAuthToken(token);
  // Without it every later call would be refused, so the sign-in may not pass for a success.
  if ((await getAuthToken()) !== token)
    throw new SessionNotStored('The session could not be stored');
};

/** Nothing when the backend does not tell how far the user came. */
const restoreProgress = async (webSignupFlow: string): Promise<string[] | null> => {
  const short_desc = 'web_signup_flow';
  logInfoEvent({ short_desc, extraParams: { web_signup_flow: webSignupFlow } });
  // Set before the levels are asked for, so it holds even when they do not come.
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.userDidReLogin, true));
  return restoreLevelsReached((levels) => dispatch(setLevelReached(levels)));
};

/** The one set-up behind every kind of sign-in. Gives the levels that a returning user has reached. */
export const postLogin = async (login: PostLoginArgs): Promise<string[] | null> => {
  const { userIdInt, email, firstName, lastName, userAuthenticatedFrom, isThisNewUser } = login;
  // Taken before the dispatches below, so the answers, the bucket and the user type are those from
  // before this sign-in.
  const { preSignUpQuestions, bucketInfo, profile } = getState();

  setUserPropsForAnalytics({
    userIdStr: String(userIdInt),
    userEmail: email,
    firstName,
    lastName,
  });
  await storeToken(login.authToken);
  dispatch(setProfileMultipleFields({ id: userIdInt, email, firstName, lastName }));
  // Decisions that an ended session has left behind.
  void resumeUnsavedChanges();
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.loginMethod, login.loginMethod));
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.userAuthenticatedFrom, userAuthenticatedFrom));
  dispatch(setAllWebBucketInfo(login.experimentBuckets));
  dispatch(setDeeplinkInfoPostLogin({ channelId: login.channelId }));

  // An empty list stands for a new user who has reached nothing yet. Null means that the progress
  // is unknown, and jumpEventFor throws on it.
  let levels: string[] | null = [];
  if (isThisNewUser) dispatch(savePersistedData(PERSIST_REDUX_PATHS.userDidReLogin, false));
  else levels = await restoreProgress(login.experimentBuckets?.webSignupFlow ?? '');

  // Only a sign-in that comes from the questions before the sign-up posts them. A refusal rejects
  // here, so the loads do not start and the caller shows an error.
  if (userAuthenticatedFrom === USER_AUTHENTICATION_FLOWS.PRE_SIGNUP) {
    await postPreSignUpAnswers(
      bucketInfo.preSignupBucketId,
      preSignUpQuestions,
      userAuthenticatedFrom,
      userIdInt,
    );
  }
  // Comes after the post above, which forgets its kept copy once accepted, so the same answers are
  // not sent twice. A failing request in here is only logged and does not stop the sign-in.
  await postUnsentAnswers(userIdInt);
  await dispatch(endYearLook());
  // The other tabs wait for the flush, so the new state has been written by the time they restart.
  void persistor.flush().then(restartOtherTabs);
  startLoads({ isThisNewUser, userType: profile.userType });
  annualIncomeRangeMarketingEvent(preSignUpQuestions);
  void logATTPermission();
  return levels;
};
