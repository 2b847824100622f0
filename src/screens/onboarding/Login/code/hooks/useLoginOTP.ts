/*
 * Joins the code entry and the sign-in for the screen where a one-time code is typed. The input
 * hook owns the code and its error flag; the sign-in hook gets the current code on each render and
 * reports a wrong one back, which raises that flag. Pressing continue logs the click and starts
 * the sign-in, whose result is not awaited here.
 */
import { useEffect } from 'react';
import type { UserAuthenticationFlow } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { UXCamHideAllTextFields } from '@/services/analytics/sinks';
import type { SetOverlay } from '../data/types';
import { useOtpInputHandler } from './useOtpInputHandler';
import { useOtpSignIn } from './useOtpSignIn';

const { LoginOtp } = APP_ROUTE_NAMES.Levels;

export type LoginOTPArgs = {
  numberEmail: string;
  createNewUser?: boolean;
  setOverlay: SetOverlay;
  userAuthenticatedFrom: UserAuthenticationFlow;
  /** The route that shows the code entry: the way back from a failed sign-in leads there. */
  currentScreenName?: string;
};

export const useLoginOTP = (args: LoginOTPArgs) => {
  const { numberEmail, createNewUser, setOverlay, userAuthenticatedFrom } = args;
  const { send } = useLevelsSubscriber();
  const code = useOtpInputHandler();
  const { otpSignInPress } = useOtpSignIn({
    setOverlay,
    send,
    currentScreenName: args.currentScreenName ?? LoginOtp,
    numberOrEmail: numberEmail,
    otp: code.otp,
    createNewUser,
    userAuthenticatedFrom,
    // The error text raised here stays until the next edit, when `handleOtpChange` lowers it
    // again.
    onIncorrectOtp: () => {
      logInfoEvent({ short_desc: 'OTSScreenWrongOTPEntered' });
      code.setShowInvalidOtpErrorText(true);
    },
  });

  // The effect returns whatever the call returns, so React uses that as the cleanup on unmount.
  useEffect(() => UXCamHideAllTextFields(LoginOtp), []);

  const primaryButtonTitle = 'Continue';
  const handleContinue = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'OTPScreenOTPSubmitted', text: primaryButtonTitle, type });
    otpSignInPress();
  };

  return { ...code, handleContinue, primaryButtonTitle };
};
