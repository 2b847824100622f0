/*
 * Holds the state of the secondary email form and runs its verification. Verify checks the trimmed
 * address, saves it, has a code sent and then opens the VerifyOTP screen, which gets
 * onSuccessVerification to call. Text, error and overlay are local, while the address and its
 * verified flag come from the store. A counter of attempts ties each answer to the overlay that
 * waited for it, so an answer that comes after the overlay was hidden changes nothing on the
 * screen.
 */
import { useEffect, useRef, useState } from 'react';
import { INVALID_EMAIL_ERROR_TEXT } from '@/constants/environment';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getInvalidEmailErrorText } from '@/constants/helpers/formats';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { setIsSecondaryEmailVerified } from '@/services/actions/profile';
import { saveSecondaryEmail } from '@/services/actions/secondaryEmail';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { sendOtp } from '@/services/api/users';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { ALREADY_EXIST, NONE } = INVALID_EMAIL_ERROR_TEXT;
const { ERROR, LOADING } = OVERLAY_TYPE;
const PURPOSE = { use_case: 'VERIFY_ALTERNATE_EMAIL' } as const;
const JUST_VERIFIED_MS = 8000;

export const useSecondaryEmailInput = () => {
  const navigation = useAppNavigation();
  const ifInFront = useIfInFront();
  const { secondaryEmail, isSecondaryEmailVerified } = useSelector(({ profile }) => profile);
  // The stored address is only the starting value; a later change in the store does not overwrite
  // what is being typed.
  const [typed, setTyped] = useState(secondaryEmail ?? '');
  const [errorText, setErrorText] = useState<string>(NONE);
  const [overlayType, setOverlayType] = useState<OverlayType>(OVERLAY_TYPE.NONE);
  const [isJustVerified, setIsJustVerified] = useState(false);
  // A ref and not state, because a running confirm must read the current number after its await,
  // not the one from its own render.
  const attempt = useRef(0);

  // Counting up is what cancels: if attempt 0 is hidden while loading, the counter is 1 when its
  // answer arrives, and confirm drops it.
  const hideOverlay = () => {
    attempt.current += 1;
    setOverlayType(OVERLAY_TYPE.NONE);
  };

  // The cleanup stops the timer if the screen goes away before the 8 seconds are over.
  useEffect(() => {
    if (!isJustVerified) return;
    const timer = setTimeout(() => setIsJustVerified(false), JUST_VERIFIED_MS);
    return () => clearTimeout(timer);
  }, [isJustVerified]);

  /** Tells whether there is one. */
  const showError = (error_text: string) => {
    setErrorText(error_text);
    if (error_text !== NONE)
      logInfoEvent({ short_desc: 'act_det_sec_email_error', extraParams: { error_text } });
    return error_text !== NONE;
  };

  // The store flag locks the field for good, while the local one only shows the tick for a while.
  const onSuccessVerification = () => {
    logInfoEvent({ screen: 'AccountDetails', short_desc: 'ac_det_sec_email_verified' });
    dispatch(setIsSecondaryEmailVerified(true));
    setIsJustVerified(true);
  };

  // The address must be saved before a code goes out. Any other result of saving is handed on as
  // it is, and a rejected sendOtp becomes 'failed', so confirm has plain results to tell apart.
  const sendCode = async (email: string) => {
    const result = await dispatch(saveSecondaryEmail(email));
    if (result !== 'saved') return result;
    return sendOtp({ to: email, ...PURPOSE }, false).then(
      () => 'sent' as const,
      () => 'failed' as const,
    );
  };

  const confirm = async (email: string) => {
    const ownAttempt = attempt.current;
    setOverlayType(LOADING);
    const result = await sendCode(email);
    // Whoever no longer waits for it has gone on to something else.
    if (ownAttempt !== attempt.current) return;
    // Has to come before the error overlay is set, because it resets the overlay to NONE and would
    // wipe the error out.
    hideOverlay();
    if (result === 'failed') setOverlayType(ERROR);
    if (result === 'taken') showError(ALREADY_EXIST);
    if (result === 'sent')
      ifInFront(() =>
        navigation.navigate('VerifyOTP', {
          email,
          onSuccessVerification,
          extraParamForVerfiy: PURPOSE,
          authTokenNotNeeded: false,
        }),
      );
  };

  return {
    email: isSecondaryEmailVerified ? (secondaryEmail ?? '') : typed,
    errorText,
    isVerified: isSecondaryEmailVerified,
    isJustVerified,
    overlayType,
    hideOverlay,
    onChangeText: (text: string) => {
      setTyped(text);
      setErrorText(NONE);
    },
    onFocus: () =>
      logClickEvent({
        short_desc: 'act_det_secondary_email_input',
        type: CLICK_EVENT_TYPE.INPUT,
      }),
    // Only tidies and checks the address; no code is sent until Verify is pressed.
    onKeyboardSubmit: () => {
      const address = typed.trim();
      logInfoEvent({ short_desc: 'ac_det_sec_email_keyboard_onsubmit' });
      setTyped(address);
      showError(getInvalidEmailErrorText(address));
    },
    verify: () => {
      const address = typed.trim();
      logClickEvent({
        short_desc: 'act_det_sec_email_verify',
        type: CLICK_EVENT_TYPE.TERTIARY,
        text: 'Verify',
      });
      if (!showError(getInvalidEmailErrorText(address))) void confirm(address);
    },
  };
};
