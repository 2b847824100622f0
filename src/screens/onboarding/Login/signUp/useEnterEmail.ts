/*
 * Holds the state of the address form and sends the code. A submit trims and validates the text,
 * requests the code and then hands the reply to onContinue, or shows an error in the caller's
 * overlay. The result is delivered through ifInFront, while logging happens regardless.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { LOGIN_METHOD } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { validateEmail } from '@/constants/helpers/formats';
import { useIfInFront } from '@/kit/hooks';
import { logClickEvent, logDebugEvent, logOtpAttemptEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { sendOtp } from '@/services/api/users';
import { showError } from '../code/data/overlay';
import type { SetOverlay } from '../code/data/types';
import type { SentCode } from '../code/hooks/useLandingLogin';

/**
 * The overlay belongs to the caller; this hook only writes to it on failure.
 */
export type EnterEmailArgs = {
  dontCreateNewUser: boolean;
  setOverlay: SetOverlay;
  onContinue: (sent: SentCode) => void;
};

const attempt = { module: 'signup', method: LOGIN_METHOD.EMAIL } as const;

export const useEnterEmail = ({ dontCreateNewUser, setOverlay, onContinue }: EnterEmailArgs) => {
  const ifInFront = useIfInFront();
  const [email, setEmail] = useState('');
  const [isEmailValid, setIsEmailValid] = useState(true);
  const [isSending, setIsSending] = useState(false);

  const onChangeText = (text: string) => {
    setEmail(text);
    setIsEmailValid(true);
  };

  const onSubmit = async () => {
    // The keyboard can submit as well as the button, so a second submit during a request is
    // dropped here.
    if (isSending) return;
    const to = email.trim();
    const isValid = validateEmail(to);
    // The field shows the trimmed text too, so what is seen matches what is sent.
    setEmail(to);
    setIsEmailValid(isValid);
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'EnterEmailSubmit', text: 'Start', type });
    if (!isValid) return;
    setIsSending(true);
    try {
      // The new_user key is left out altogether, not sent as false, when no account may be
      // created.
      const newUser = dontCreateNewUser ? {} : { new_user: true };
      // If the reply has no data, the address just used stands in, so the code step still has a
      // receiver to show.
      const { data = { email: to } } = await sendOtp({ to, ...newUser });
      logOtpAttemptEvent({ ...attempt, status: 'success' });
      ifInFront(() => onContinue({ data, unformattedNumberEmail: to }));
    } catch (error) {
      logOtpAttemptEvent({ ...attempt, status: 'failure' });
      logDebugEvent({ short_desc: 'SendOtpApiError' });
      captureSentryException(error, 'SendOtpApiError');
      ifInFront(() => showError(setOverlay));
    } finally {
      // Runs after success and failure alike, so the form can be used again.
      setIsSending(false);
    }
  };

  const onTextSubmit = () => {
    Keyboard.dismiss();
    return onSubmit();
  };

  return { email, isEmailValid, isSending, onChangeText, onSubmit, onTextSubmit };
};
