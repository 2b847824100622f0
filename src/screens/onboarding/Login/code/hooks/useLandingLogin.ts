/*
 * Runs the landing login: one field takes a phone number or an email, and a code is requested for
 * it. Typed text passes through `afterChange` into the field state, from which phone or email is
 * worked out anew on each render. A sent code leads to `onContinue`, an unregistered address to an
 * inline error, and other failures to a notice. Google and Apple sign-in share one set of
 * arguments and are merged into the result.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { LOGIN_METHOD, USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  getOnlyDigitsFromPhoneNumberUS,
  isPhoneNumberInSupportedFormatUS,
  validateEmail,
} from '@/constants/helpers/formats';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { useIfInFront } from '@/kit/hooks';
import { shouldGoToOnboardingQuestionInWebview } from '@/services/actions/levelsNavigation';
import {
  logClickEvent,
  logDebugEvent,
  logInfoEvent,
  logOtpAttemptEvent,
} from '@/services/analytics/events';
import type { ApiError } from '@/services/api/http';
import { sendOtp } from '@/services/api/users';
import { notifyError } from '@/services/notices';
import { useAppleSignin } from '../../social/useAppleSignin';
import { useGoogleSignin } from '../../social/useGoogleSignin';
import { afterChange, nothingTyped } from '../data/numberOrEmail';
import type { SetOverlay } from '../data/types';

export type SentCode = {
  data: { phone?: string | null; email?: string | null };
  /** The value that received the code, as it was sent. */
  unformattedNumberEmail: string;
};

export type LandingLoginArgs = {
  setOverlay: SetOverlay;
  loading: boolean;
  setLoading: (isLoading: boolean) => void;
  onContinue: (sent: SentCode) => void;
};

const primaryButtonTitle = 'Continue';
/**
 * Lives outside the hook, so the first-typing event is logged once per run of the app, not once
 * per visit to the screen.
 */
let hasEverTyped = false;

export const useLandingLogin = ({
  setOverlay,
  loading,
  setLoading,
  onContinue,
}: LandingLoginArgs) => {
  const ifInFront = useIfInFront();
  const { send } = useLevelsSubscriber();
  const [field, setField] = useState(nothingTyped);
  const numberEmail = field.shown;
  const [showError, setShowError] = useState(false);
  const [hasErrorOccuredOnce, setHasErrorOccuredOnce] = useState(false);
  const isPhone = isPhoneNumberInSupportedFormatUS(numberEmail);
  // Whatever is not a supported US number counts as email, including a half-typed number;
  // `isComplete` is what holds such input back.
  const method = isPhone ? LOGIN_METHOD.PHONE : LOGIN_METHOD.EMAIL;

  const social = {
    setOverlay,
    send,
    dontCreateNewUser: true,
    currentScreenName: APP_ROUTE_NAMES.Levels.LandingLogin,
    userAuthenticatedFrom: USER_AUTHENTICATION_FLOWS.LANDING_LOGIN,
  };
  const google = useGoogleSignin(social);
  const apple = useAppleSignin(social);

  const handleNumberEmail = (typed: string) => {
    if (!hasEverTyped) logInfoEvent({ short_desc: 'LoginScreenTypedInInputField' });
    hasEverTyped = true;
    setField((before) => afterChange(before, typed));
    setShowError(false);
  };

  const isComplete = isPhone || validateEmail(numberEmail.trim());
  // After a 404 the button stays disabled until the text is edited, because `handleNumberEmail` is
  // what clears `showError`.
  const isDisabled = !isComplete || loading || showError;

  const handleContinue = async () => {
    if (isDisabled) return;
    Keyboard.dismiss();
    setLoading(true);
    // A phone number is sent as digits only. An email, or a number that yields no digits, is sent
    // as the trimmed text.
    const to = (isPhone && getOnlyDigitsFromPhoneNumberUS(numberEmail)) || numberEmail.trim();
    logClickEvent({
      short_desc: 'LoginScreenLoginCredentialSubmitted',
      text: primaryButtonTitle,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { type: method },
    });
    try {
      // When the reply has no `data`, it is built from what was sent, for example `{ email: to }`,
      // so the next step still learns where the code went.
      const { data = { [isPhone ? 'phone' : 'email']: to } } = await sendOtp({
        to,
        new_user: false,
      });
      logOtpAttemptEvent({ module: 'login', method, status: 'success' });
      ifInFront(() => onContinue({ data, unformattedNumberEmail: to }));
    } catch (error) {
      setHasErrorOccuredOnce(true);
      // Only a 404 means "not registered". A network failure has no response, so its status is
      // undefined and it ends in the notice.
      if ((error as ApiError).response?.status !== 404) {
        ifInFront(() => notifyError('The code could not be sent. Please try again.'));
        return;
      }
      logOtpAttemptEvent({ module: 'login', method, status: 'failure' });
      const short_desc = 'LoginScreenCredentialsNotRegistered';
      logDebugEvent({ short_desc, extraParams: { type: method } });
      setShowError(true);
    } finally {
      // Runs after the early return in the catch as well, so loading ends on every path.
      setLoading(false);
    }
  };

  const goToOnboarding = () => {
    const type = CLICK_EVENT_TYPE.TEXT;
    logClickEvent({ short_desc: 'LoginScreenSingup', text: 'Sign Up', type });
    if (!shouldGoToOnboardingQuestionInWebview(send)) send('GO_TO_ONBOARDING');
  };

  return {
    numberEmail,
    handleNumberEmail,
    isDisabled,
    handleContinue,
    primaryButtonTitle,
    showError,
    errorMessage: `This ${isPhone ? 'phone number' : 'email'} is not registered with us.`,
    hasErrorOccuredOnce,
    goToOnboarding,
    ...google,
    ...apple,
  };
};
