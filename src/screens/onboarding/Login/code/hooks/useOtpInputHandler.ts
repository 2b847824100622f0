/*
 * Keeps the typed code and its error flag; an edit replaces the code and clears the error.
 */
import { useRef, useState } from 'react';
import { logInfoEvent } from '@/services/analytics/events';

/**
 * Five characters leave `isDisabled` true and six lift it; only the length is checked.
 */
export const OTP_LENGTH = 6;

export const useOtpInputHandler = () => {
  const [otp, setOtp] = useState('');
  const [showInvalidOtpErrorText, setShowInvalidOtpErrorText] = useState(false);
  // A ref, so noting the first edit causes no render.
  const hasTyped = useRef(false);

  const handleOtpChange = (code: string) => {
    if (!hasTyped.current) logInfoEvent({ short_desc: 'OTPScreenTypedInOTPInputField' });
    hasTyped.current = true;
    setOtp(code);
    setShowInvalidOtpErrorText(false);
  };

  return {
    otp,
    showInvalidOtpErrorText,
    setShowInvalidOtpErrorText,
    isDisabled: otp.length < OTP_LENGTH,
    handleOtpChange,
  };
};
