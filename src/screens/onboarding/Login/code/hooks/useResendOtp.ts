import { useEffect, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { sendOtp } from '@/services/api/users';

const COOLDOWN_MS = 15_000;

export type ResendOtpArgs = {
  numberEmail: string;
  createNewUser?: boolean;
  setShowInvalidOtpErrorText: (isShown: boolean) => void;
  extraParamForSendOTP?: Record<string, unknown>;
  /** False sends the session token along. */
  authTokenNotNeeded?: boolean;
};

/** The code that brought the person here counts as sent when this mounts. */
export const useResendOtp = (args: ResendOtpArgs) => {
  const { numberEmail, createNewUser, extraParamForSendOTP, authTokenNotNeeded } = args;
  const [times, setTimes] = useState(() => ({ sentAt: Date.now(), now: Date.now() }));
  // Whoever sets the clock back meanwhile has waited long enough.
  const waited = Math.abs(times.now - times.sentAt);
  const timeLeft = Math.max(0, Math.round((COOLDOWN_MS - waited) / 1000));

  useEffect(() => {
    if (timeLeft === 0) return;
    const timer = setTimeout(() => setTimes({ sentAt: times.sentAt, now: Date.now() }), 1000);
    return () => clearTimeout(timer);
  }, [times, timeLeft]);

  const resendOtp = () => {
    const text = 'Resend it';
    logClickEvent({ short_desc: 'OTPScreenResendOTP', text, type: CLICK_EVENT_TYPE.TEXT });
    const newUser = createNewUser ? { new_user: true } : {};
    const body = { to: numberEmail, ...newUser, ...extraParamForSendOTP };
    // Whether it arrives shows in the mailbox; after the countdown it can be asked for again.
    sendOtp(body, authTokenNotNeeded).catch(() => {});
    setTimes({ sentAt: Date.now(), now: Date.now() });
    args.setShowInvalidOtpErrorText(false);
  };

  return { resendOtp, isResendDisabled: timeLeft > 0, timeLeft };
};
