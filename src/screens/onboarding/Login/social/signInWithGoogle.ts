/*
 * Carries a Google sign-in from the account chooser to the event that moves the levels machine on.
 * chooseAccount yields an identity or nothing, authenticate sends its token, and enter completes
 * the login for a new or a returning user. Errors from these steps aren't caught on the way but
 * meet in the one catch of signInWithGoogle, which logs them and shows the overlay.
 */
import { LOGIN_METHOD, LOGIN_PROVIDER } from '@/constants/buckets';
import type { SignInReply } from '@/contract/records/signIn';
import { prepareSignInWith, signInWith, signOutOf } from '@/platform/socialSignIn';
import { logInfoEvent } from '@/services/analytics/events';
import { startSentryTransaction } from '@/services/analytics/sinks';
import type { ApiError, ApiResponse } from '@/services/api/http';
import { sessionTokenOf } from '@/services/api/users';
import { jumpEventFor, sendUnlessRestarted, welcomeBack } from '../code/data/moveOn';
import { hideOverlay, showError, showLoading } from '../code/data/overlay';
import { postLogin } from '../code/data/postLogin';
import { reportNewUser, reportReturningUser } from '../code/data/signInEvents';
import type { SetOverlay } from '../code/data/types';
import { authenticate } from './socialRequest';
import type { SocialAttempt } from './types';

const provider = LOGIN_PROVIDER.GMAIL;
const method = LOGIN_METHOD.GOOGLE;

const chooseAccount = async (setOverlay: SetOverlay) => {
  const transaction = startSentryTransaction('Imp-GoogleClientSignIn');
  // Times one step with its own span. The await is needed: with the bare promise returned, finally
  // would end the span before the step had settled.
  const measure = async <Result>(op: string, step: () => Promise<Result>) => {
    const span = transaction.startChild({ op });
    try {
      return await step();
    } finally {
      span.finish();
    }
  };
  try {
    // Comes first, before the loader: if the preparation rejects, neither the sign-out nor the
    // chooser is started.
    await measure('HasPlayServices', () => prepareSignInWith(provider));
    showLoading(setOverlay);
    // Otherwise the account of last time would be taken without asking.
    await measure('IsSignedIn', () => signOutOf(provider));
    // Awaited for the same reason as in measure, so that the transaction covers the time spent in
    // the chooser.
    return await measure('SdkSignIn', () => signInWith(provider));
  } finally {
    transaction.finish();
  }
};

const enter = async (
  reply: ApiResponse<SignInReply>,
  { send, setOverlay, userAuthenticatedFrom }: SocialAttempt,
) => {
  const { status, data } = reply;
  const { id: userId, email, first_name: firstName, last_name: lastName } = data;
  // Only 201 means a new account; other statuses that get this far are treated as a returning
  // user.
  const isThisNewUser = status === 201;
  logInfoEvent({ short_desc: 'GoogleSignInSuccess', extraParams: { statusCode: status } });
  const report = isThisNewUser ? reportNewUser : reportReturningUser;
  report({ provider, method, userId, email });
  // Has to finish before the machine is sent on, as its levels decide the jump event for a
  // returning user.
  const levels = await postLogin({
    userIdInt: userId,
    authToken: sessionTokenOf(reply),
    email,
    firstName,
    lastName,
    isThisNewUser,
    loginMethod: method,
    userAuthenticatedFrom,
    channelId: data.channel_id,
    experimentBuckets: data.experiment_buckets,
  });
  if (isThisNewUser) {
    // The loader stays until the next screen is there.
    sendUnlessRestarted(send, 'LOGIN_SUCCESS', { userId, firstName, lastName });
    return;
  }
  // A returning user's event depends on the levels, and the loader is hidden before it is sent,
  // unlike on the path for new users.
  const jumpEvent = jumpEventFor(levels);
  hideOverlay(setOverlay);
  welcomeBack(send, jumpEvent, { firstName, lastName });
};

/** Never rejects: the outcome is what the overlay shows and what the levels machine is sent. */
export const signInWithGoogle = async (attempt: SocialAttempt): Promise<void> => {
  const { setOverlay, enableButtons } = attempt;
  const backToLogin = () => {
    hideOverlay(setOverlay);
    enableButtons();
  };
  // The two codes tell the sources apart: a failure of the SDK carries a code, one of the backend
  // a response status. Either may be undefined.
  const reportError = (googleErrorCode?: unknown, backendResponseCode?: number) =>
    logInfoEvent({
      short_desc: 'GoogleSignInError',
      extraParams: { googleErrorCode, backendResponseCode },
    });

  try {
    const identity = await chooseAccount(setOverlay);
    // Closing the chooser is logged under the same event as errors, but the person sees only the
    // login again, with its buttons enabled.
    if (!identity) {
      reportError('SIGN_IN_CANCELLED');
      backToLogin();
      return;
    }
    const transaction = startSentryTransaction('Imp-GoogleBackendSignup');
    try {
      const reply = await authenticate({ provider, id_token: identity.idToken }, attempt);
      // Named as a signup at first and renamed once the status shows an existing account. Without
      // a reply the name stays and enter is skipped.
      if (reply && reply.status !== 201) transaction.setName('Imp-GoogleBackendLogin');
      if (reply) await enter(reply, attempt);
    } finally {
      // Finishes before the outer catch runs, so the transaction is closed also when authenticate
      // or enter rejects.
      transaction.finish();
    }
  } catch (error) {
    reportError((error as { code?: unknown }).code, (error as ApiError).response?.status);
    // The callback brings back the login with working buttons; it is handed to the error overlay,
    // not called here.
    showError(setOverlay, backToLogin, error);
  }
};
