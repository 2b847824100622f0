/*
 * Carries an Apple sign-in from the system dialog to the event that moves the levels machine on.
 * It has two phases: requestIdentity obtains the identity and checks its credential state, then
 * authenticate sends the token and enter acts on the reply. Status 200 means a returning user, 201
 * a new one, 206 a detour through the email flow, and others an error. Both phases report through
 * the overlay of the attempt, and each is timed by a transaction of its own.
 */
import { LOGIN_METHOD, LOGIN_PROVIDER } from '@/constants/buckets';
import type { SignInReply } from '@/contract/records/signIn';
import { bundleId } from '@/platform/device';
import { AUTHORIZED, type SocialIdentity, signInWith } from '@/platform/socialSignIn';
import { fetchProfileIfNeeded, setProfileFulfilled } from '@/services/actions/profile';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryEvent, startSentryTransaction } from '@/services/analytics/sinks';
import type { ApiError, ApiResponse } from '@/services/api/http';
import { sessionTokenOf, updateUserDetails } from '@/services/api/users';
import { dispatch } from '@/store/storeRef';
import { jumpEventFor, sendUnlessRestarted } from '../code/data/moveOn';
import { hideOverlay, showError, showLoading } from '../code/data/overlay';
import { postLogin } from '../code/data/postLogin';
import { reportNewUser, reportReturningUser } from '../code/data/signInEvents';
import { authenticate } from './socialRequest';
import type { SocialAttempt } from './types';

const provider = LOGIN_PROVIDER.APPLE;
const method = LOGIN_METHOD.APPLE;

/**
 * Each entry is the pair of type and description that fail logs; its keys are the only failures
 * that fail accepts.
 */
const FAILURES = {
  request: ['AuthorizationError', 'Error-No:1.1 Authorization error'],
  credentialState: ['CredentialsError', 'Error-No:2.1 Credentials error'],
  notAuthorized: ['CredentialsError', 'Error-No:2.2 Credentials are not authorized'],
  backend: ['BackendError', 'Error-No:3.1 Backend error'],
  unexpectedStatus: [
    'BackendUnexpectedResponseCode',
    'Error-No:3.2 Backend has sent response with status code other than 200, 201 and 206.',
  ],
} as const;

const logSuccess = (statusCode: number, moreInfo: string, extraParams: object = {}) =>
  logInfoEvent({
    short_desc: 'AppleSignInSuccess',
    extraParams: { statusCode, ...extraParams, moreInfo },
  });

type Names = { firstName: string; lastName: string };

/** Apple tells the name only once, so what it told is kept with the account. */
const updateNameForUser = async (userId: number, names: Names, token: string) => {
  const moreInfo = 'Action is triggered as a part of Apple Login';
  // Empty names are left out, so they can't overwrite a stored one: with firstName "" and lastName
  // "Lee" only the provider and last_name are sent.
  const fields = {
    provider,
    ...(names.firstName && { first_name: names.firstName }),
    ...(names.lastName && { last_name: names.lastName }),
  };
  try {
    const { data } = await updateUserDetails(fields, userId, token);
    logInfoEvent({ short_desc: 'UserNameUpdated', extraParams: { moreInfo } });
    // The reply to the update becomes the profile in the store, so the new name shows without
    // another fetch.
    dispatch(setProfileFulfilled(data));
  } catch (failure) {
    // The failure ends here with a log entry. The caller doesn't await this call, and a missing
    // name must not undo a login that worked.
    const error = (failure as ApiError).response?.status;
    const short_desc = 'ErrorInUserNameUpdation';
    logInfoEvent({ short_desc, screen: 'Login', extraParams: { error, moreInfo } });
  }
};

/** Never rejects: the outcome is what the overlay shows and what the levels machine is sent. */
export const signInWithApple = async (attempt: SocialAttempt): Promise<void> => {
  const { setOverlay, send, enableButtons } = attempt;
  // Hiding the overlay and enabling the buttons belong together: doing only one would leave the
  // login covered or unresponsive.
  const backToLogin = () => {
    hideOverlay(setOverlay);
    enableButtons();
  };
  const fail = (error: unknown, failure: keyof typeof FAILURES) => {
    const [type, moreInfo] = FAILURES[failure];
    logInfoEvent({ short_desc: 'AppleLoginError', extraParams: { error, type, moreInfo } });
    // backToLogin is passed along as a callback and isn't run at this point, so the error can stay
    // visible first.
    showError(setOverlay, backToLogin, error);
  };

  const requestIdentity = async (): Promise<SocialIdentity | undefined> => {
    const transaction = startSentryTransaction('Imp-AppleClientSignIn');
    // Both variables follow the progress: span is the one that finally has to finish, and step
    // tells the catch which failure to log.
    let span = transaction.startChild({ op: 'PerformRequest' });
    let step: 'request' | 'credentialState' = 'request';
    try {
      const identity = await signInWith(provider);
      // No identity means that the person closed the dialog. That is no error, so the login comes
      // back without a message.
      if (!identity) {
        backToLogin();
        logInfoEvent({ short_desc: 'AppleLoginDrawerClosed' });
        return undefined;
      }
      // The first span must end before the variable is reused below, since finally finishes only
      // the latest one.
      span.finish();
      showLoading(setOverlay);
      logDebugEvent({ short_desc: 'AppleToken', extraParams: identity.report });
      step = 'credentialState';
      span = transaction.startChild({ op: 'CredState' });
      // An identity without a credentialState method counts as authorized, as does a check that
      // yields null or undefined.
      const state = (await identity.credentialState?.()) ?? AUTHORIZED;
      if (state === AUTHORIZED) return identity;
      fail(state, 'notAuthorized');
    } catch (error) {
      fail(error, step);
    } finally {
      // This also runs on the early returns above, so neither the span nor the transaction stays
      // open.
      span.finish();
      transaction.finish();
    }
    return undefined;
  };

  const enter = async (reply: ApiResponse<SignInReply>, identity: SocialIdentity) => {
    const { status, data } = reply;
    const { id: userId, email } = data;
    // The name from the backend wins over the one from Apple. Null and empty strings fall through
    // as well: first_name null with the identity's "Ann" gives "Ann", and nothing on either side
    // gives "".
    const names = {
      firstName: data.first_name || identity.firstName || '',
      lastName: data.last_name || identity.lastName || '',
    };
    if (!email) {
      // Keeps the kinds of empty apart in the report: undefined becomes the word undefined, null
      // becomes null, and an empty string becomes a pair of quotes.
      const emptyEmail = email === undefined ? 'undefined' : JSON.stringify(email);
      captureSentryEvent('AppleLoginEmptyEmailCase', { emptyEmail, status });
    }
    // There is no login to complete yet, so postLogin is skipped. The names travel with the event
    // to the email flow, and the overlay and buttons are reset because this screen's part is over.
    if (status === 206) {
      const moreInfo = 'User chose to hide the email, user will be taken to the normal email flow';
      logSuccess(status, moreInfo, { userId });
      const screen = attempt.currentScreenName ?? '';
      send('LOGIN_VIA_EMAIL', { isAppleLoginProcess: true, ...names, screen });
      backToLogin();
      return;
    }
    // The loading overlay is taken away before fail puts up the error.
    if (status !== 200 && status !== 201) {
      hideOverlay(setOverlay);
      fail({ status }, 'unexpectedStatus');
      return;
    }

    const isThisNewUser = status === 201;
    const signedIn = { provider, method, userId, email };
    // A returning user is reported before postLogin, a new one only after it has succeeded.
    if (!isThisNewUser) reportReturningUser(signedIn);
    const authToken = sessionTokenOf(reply);
    // Must be awaited: the levels it yields decide where a returning user goes, and a rejection
    // keeps the success events below from being sent.
    const levels = await postLogin({
      userIdInt: userId,
      authToken,
      email,
      ...names,
      isThisNewUser,
      loginMethod: method,
      userAuthenticatedFrom: attempt.userAuthenticatedFrom,
      channelId: data.channel_id,
      experimentBuckets: data.experiment_buckets,
    });
    if (names.firstName || names.lastName) {
      // Not awaited, so the move to the next screen doesn't wait for the name to be stored.
      void updateNameForUser(userId, names, authToken);
    }
    logSuccess(status, isThisNewUser ? 'New User created' : 'User re-logged in');
    if (isThisNewUser) {
      reportNewUser(signedIn);
      // The overlay isn't hidden on this path, so the loader remains while the machine moves on.
      sendUnlessRestarted(send, 'LOGIN_SUCCESS', names);
      return;
    }
    dispatch(fetchProfileIfNeeded());
    const actionToPerform = jumpEventFor(levels);
    hideOverlay(setOverlay);
    // The event is also put into its own payload as actionToPerform, which is the parameter the
    // WelcomeBack route requires.
    sendUnlessRestarted(send, actionToPerform, { actionToPerform, ...names });
  };

  const identity = await requestIdentity();
  // Whatever went wrong or was cancelled has already been dealt with in requestIdentity.
  if (!identity) return;
  const transaction = startSentryTransaction('Imp-AppleBackendSignup');
  try {
    const reply = await authenticate(
      { provider, apple_token: identity.idToken, apple_client_id: bundleId },
      attempt,
    );
    // The transaction starts out as a signup because only the status tells whether the account
    // existed.
    if (reply?.status === 200) transaction.setName('Imp-AppleBackendLogin');
    // authenticate may yield no reply, and then nothing more is done here.
    if (reply) await enter(reply, identity);
  } catch (error) {
    // Errors thrown inside enter, for example by postLogin, also arrive here and are logged as
    // backend failures.
    fail(error, 'backend');
  } finally {
    transaction.finish();
  }
};
