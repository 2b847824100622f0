/*
 * Runs both steps of the login on one screen: the address form shows until it hands over a sent
 * code, and then the code entry takes its place inside the same template. The loading flag and the
 * overlay live here because the steps set them and the template draws them. Leaving is left to the
 * flow machine, which gets PREV in either step.
 */
import { useState } from 'react';
import { USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { isSmallDevice } from './components/smallDevice';
import type { SentCode } from './hooks/useLandingLogin';
import { LoginOTP } from './LoginOTP';
import { LoginTemplate } from './LoginTemplate';
import { LoginUserName } from './LoginUserName';

const { IMAGE_VARIANT } = LoginTemplate;
const { LandingLogin } = APP_ROUTE_NAMES.Levels;
/**
 * Nothing shows at first; the steps replace this whole object through setOverlay.
 */
const hiddenOverlay: ScreenOverlayProps = {
  overlayType: OVERLAY_TYPE.NONE,
  isVisible: false,
  buttonTitle: 'Go Back',
};

/** Asks where to send the code, and then, in the same place, for the code. */
export const LandingLoginRevamp = () => {
  const { send } = useLevelsSubscriber();
  const [loading, setLoading] = useState(false);
  const [overlay, setOverlay] = useState(hiddenOverlay);
  // Its presence decides which step shows. Nothing here clears it, so the form does not come back
  // within this mount.
  const [sentCode, setSentCode] = useState<SentCode>();

  const goBack = () => {
    logClickEvent({ short_desc: 'LoginScreenBackButton', type: CLICK_EVENT_TYPE.BACK });
    send('PREV');
  };
  // In both phases: without it the navigator alone would go back, and the machine stay here.
  useBackHandler(goBack);

  // On a small device the form does without the banner and rises by 80. Once the code is sent, the
  // banner is allowed again and the card rises by 110, as it does in both steps on larger devices.
  return (
    <LoginTemplate
      screen={LandingLogin}
      loading={loading}
      overlay={overlay}
      onBack={goBack}
      imageVariant={sentCode ? IMAGE_VARIANT.RESPONSIVE : IMAGE_VARIANT.HIDDEN_ON_SMALL_DEVICES}
      positionToTranslate={!sentCode && isSmallDevice ? 80 : 110}
    >
      {({ translateAnim }) =>
        sentCode ? (
          <LoginOTP
            numberEmail={sentCode.unformattedNumberEmail}
            phone={sentCode.data.phone}
            email={sentCode.data.email}
            translateAnim={translateAnim}
            setOverlay={setOverlay}
            userAuthenticatedFrom={USER_AUTHENTICATION_FLOWS.LANDING_LOGIN}
            currentScreenName={LandingLogin}
          />
        ) : (
          <LoginUserName
            setOverlay={setOverlay}
            loading={loading}
            setLoading={setLoading}
            onContinue={setSentCode}
          />
        )
      }
    </LoginTemplate>
  );
};
