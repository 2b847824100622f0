/*
 * Signs a person in with a code and leads on to the next screen. The overlay shows loading during
 * the request; if the attempt is still wanted when the reply comes, the overlay is held and enter
 * reports the user, runs postLogin and sends the next event. From that point isWanted is not asked
 * again. Errors of the code request go to refuse, which tells a wrong code from an unknown
 * account, and other failures end in fail with an error overlay.
 */
import { LOGIN_METHOD, LOGIN_PROVIDER, type UserAuthenticationFlow } from '@/constants/buckets';
import { canGivenTextBePhoneNumberUS } from '@/constants/helpers/formats';
import type { SignInReply } from '@/contract/records/signIn';
import { logDebugEvent, logOtpStatusEvent } from '@/services/analytics/events';
import { startSentryTransaction } from '@/services/analytics/sinks';
import type { ApiError, ApiResponse } from '@/services/api/http';
import { textOfRefusal } from '@/services/api/refusal';
import { sessionTokenOf, verifyOtp } from '@/services/api/users';
import { jumpEventFor, sendUnlessRestarted, welcomeBack } from './moveOn';
import { hideOverlay, holdOverlay, showError, showLoading } from './overlay';
import { postLogin } from './postLogin';
import { reportNewUser, reportReturningUser, reportUnknownUser } from './signInEvents';
import { originOfSignIn } from './signInRequest';
import type { Send, SetOverlay } from './types';

const authProvider = LOGIN_PROVIDER.OTP;

export type CodeSignIn = {
  setOverlay: SetOverlay;
  send: Send;
  /** Where the way back from the account-not-exist screen leads. */
  currentScreenName: string;
  numberOrEmail: string;
  otp: string;
  /**
   * Called once the overlay is hidden, so the input is in view again when it shows its error.
   */
  onIncorrectOtp: () => void;
  createNewUser?: boolean;
  userAuthenticatedFrom: UserAuthenticationFlow;
  /** False once it has been called off. */
  isWanted?: () => boolean;
};

/** Never rejects: the outcome is what the overlay shows and what the levels machine is sent. */
export const signInWithCode = async (attempt: CodeSignIn): Promise<void> => {
  const { setOverlay, send, numberOrEmail, otp, createNewUser = false } = attempt;
  const { isWanted = () => true } = attempt;
  const transaction = startSentryTransaction('Imp-OTPBackendSignup');
  const isPhone = canGivenTextBePhoneNumberUS(numberOrEmail);
  const method = isPhone ? LOGIN_METHOD.PHONE : LOGIN_METHOD.EMAIL;
  const module = createNewUser ? 'signup' : 'login';

  const enter = async (reply: ApiResponse<SignInReply | undefined>) => {
    const { status, data } = reply;
    // A success without a body names no user to set up, so it is treated as a failure.
    if (!data) throw new Error('The sign-in brought nobody');
    const { id: userId, email, first_name: firstName, last_name: lastName } = data;
    logOtpStatusEvent({ module, method, status: 'success', status_code: status });
    logDebugEvent({ short_desc: 'OTPScreenCorrectOTPEntered' });
    // The reply decides, not createNewUser: 201 means that an account was created, so a sign-up
    // with a known address goes on as a returning user.
    const isThisNewUser = status === 201;
    const signedIn = { provider: authProvider, method, userId, email };
    if (isThisNewUser) {
      logDebugEvent({ short_desc: 'NewUserSignup', extraParams: { authProvider } });
      reportNewUser(signedIn);
    } else {
      // The transaction began under the sign-up name, since only the reply tells which of the two
      // it is.
      transaction.setName('Imp-OTPBackendLogin');
      reportReturningUser(signedIn);
    }
    // Finished before any event is sent, so the next screen finds the token and the profile in
    // place.
    const levels = await postLogin({
      userIdInt: userId,
      authToken: sessionTokenOf(reply),
      email,
      firstName,
      lastName,
      isThisNewUser,
      loginMethod: method,
      userAuthenticatedFrom: attempt.userAuthenticatedFrom,
      channelId: data.channel_id,
      experimentBuckets: data.experiment_buckets,
    });
    if (isThisNewUser) {
      hideOverlay(setOverlay);
      sendUnlessRestarted(send, 'LOGIN_SUCCESS', { userId, firstName, lastName });
      return;
    }
    // Worked out while the overlay still shows: unknown levels throw here, and the error follows
    // without the screen appearing in between.
    const jumpEvent = jumpEventFor(levels);
    hideOverlay(setOverlay);
    welcomeBack(send, jumpEvent, { firstName, lastName });
  };

  // Errors that did not come from a response, such as SessionNotStored, are logged without a
  // status. The error itself is passed on because showError chooses its text by it.
  const fail = (error: unknown) => {
    const status_code = (error as ApiError).response?.status;
    logOtpStatusEvent({ module, method, status: 'failure', status_code });
    const extraParams = { backendResponseCode: status_code };
    logDebugEvent({ short_desc: 'OTPSignInError', extraParams });
    showError(setOverlay, undefined, error);
  };

  // A 400 leads back to the input, a 404 to the account-not-exist screen, and a 503, for example,
  // to fail. It returns nothing, so the caller ends up without a reply and stops.
  const refuse = (error: ApiError) => {
    const status = error.response?.status;
    if (status !== 400 && status !== 404) return fail(error);
    logOtpStatusEvent({ module, method, status: 'failure', status_code: status });
    hideOverlay(setOverlay);
    if (status === 400) {
      logDebugEvent({ short_desc: 'InvalidOtp', extraParams: { authProvider } });
      attempt.onIncorrectOtp();
      return;
    }
    reportUnknownUser(authProvider);
    send('NO_ACCOUNT_FOUND', {
      email: textOfRefusal(error, 'email') ?? '',
      screen: attempt.currentScreenName,
    });
  };

  showLoading(setOverlay);
  const newUser = createNewUser ? { new_user: true } : {};
  try {
    // Only this request's 400 and 404 speak of the code and the account.
    const reply = await verifyOtp({
      to: numberOrEmail,
      otp,
      ...newUser,
      ...originOfSignIn(),
    }).catch((error) => (isWanted() ? refuse(error) : undefined));
    // Asked before looking at the reply, so an attempt that was called off hides its overlay after
    // a success and after an error alike.
    if (!isWanted()) return hideOverlay(setOverlay);
    // The refusal has already set the overlay and told the screen.
    if (!reply) return;
    holdOverlay(setOverlay);
    // Without the await, a rejection would miss the catch below and the transaction would finish
    // too early.
    await enter(reply);
  } catch (error) {
    fail(error);
  } finally {
    transaction.finish();
  }
};
