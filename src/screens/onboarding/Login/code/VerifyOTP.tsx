/*
 * Asks for the code sent to an address, has the backend check it and goes back to the screen
 * before. The handler from useOtpInputHandler holds the typed code and its error flag; submit
 * reads it and the input view gets it spread into its props, so both work on the same state. A
 * refused code keeps the input open with its error text, while other failures put an error overlay
 * in place of the whole screen until its button is pressed.
 */
import { useRef, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useWhenInFront } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import type { ApiError } from '@/services/api/http';
import { verifyOtp } from '@/services/api/users';
import { useOtpInputHandler } from './hooks/useOtpInputHandler';
import { LoginTemplate } from './LoginTemplate';
import { OtpInputView } from './OtpInputView';

const primaryButtonTitle = 'Submit';

/** Checks an address by a code without signing anybody in. */
export const VerifyOTP = ({ navigation, route }: ScreenProps<'VerifyOTP'>) => {
  const { email, onSuccessVerification, extraParamForVerfiy, authTokenNotNeeded } = route.params;
  const whenInFront = useWhenInFront();
  const code = useOtpInputHandler();
  const [hasFailed, setHasFailed] = useState(false);

  // A ref and not state, because a second press can come before the next render and must already
  // see it.
  const isRunning = useRef(false);

  const submit = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'OnSubmitVerifyOTP', type, text: primaryButtonTitle });
    try {
      await verifyOtp({ to: email, otp: code.otp, ...extraParamForVerfiy }, authTokenNotNeeded);
    } catch (error) {
      // Released only after a failure, so that another code can be tried. After a success it stays
      // set, and a late press cannot go back twice.
      isRunning.current = false;
      // A failure without a response, such as a lost connection, has no status and so ends here
      // too.
      if ((error as ApiError).response?.status !== 400) return setHasFailed(true);
      logDebugEvent({ short_desc: 'InvalidOtp' });
      return code.setShowInvalidOtpErrorText(true);
    }
    onSuccessVerification?.();
    whenInFront(() => navigation.goBack());
  };

  if (hasFailed) {
    return (
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.ERROR}
        isVisible
        buttonTitle="Go Back"
        onButtonPress={() => setHasFailed(false)}
        screen={APP_ROUTE_NAMES.VerifyOTP}
      />
    );
  }
  return (
    <LoginTemplate
      screen={APP_ROUTE_NAMES.VerifyOTP}
      positionToTranslate={110}
      onBack={() => navigation.goBack()}
    >
      {({ translateAnim }) => (
        <OtpInputView
          {...code}
          email={email}
          translateAnim={translateAnim}
          handleContinue={submit}
          primaryButtonTitle={primaryButtonTitle}
          extraParamForSendOTP={extraParamForVerfiy}
          authTokenNotNeeded={authTokenNotNeeded}
        />
      )}
    </LoginTemplate>
  );
};
