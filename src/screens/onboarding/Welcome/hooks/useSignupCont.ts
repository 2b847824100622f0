/*
 * Gathers the sign-up actions for a screen, named by `screenName`. Email and the legal links send
 * flow events straight away; Google and Apple go through their own hooks, which get `send` and the
 * setter of the overlay returned here. Presses are logged before they act. The caller spreads or
 * picks from the result and has to render the overlay itself.
 */
import { useState } from 'react';
import { USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import type { FlowEventName } from '@/flows/levels/types';
import { useBackHandler } from '@/kit/hooks';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { UXCamAllowForShortBreak } from '@/services/analytics/sinks';
import { useSelector } from '@/store/useSelector';
import { useAppleSignin } from '../../Login/social/useAppleSignin';
import { useGoogleSignin } from '../../Login/social/useGoogleSignin';

const { PRIMARY, TERTIARY, TEXT } = CLICK_EVENT_TYPE;
/**
 * Defined outside the hook, as the initial state before a social sign-in sets an overlay.
 */
const hiddenOverlay: ScreenOverlayProps = { overlayType: OVERLAY_TYPE.NONE, isVisible: false };

const logSignInClick = (short_desc: string, text: string, type: ClickEventType) =>
  logClickEvent({ short_desc, text, type, platformsInfo: { uxcam: true } });

/** What the screens share on which a new person chooses how to sign up. */
export const useSignupCont = ({ screenName }: { screenName: string }) => {
  const { send } = useLevelsSubscriber();
  const { params } = useAppRoute<'Welcome' | 'Login'>();
  const preSignupBucketId = useSelector(({ bucketInfo }) => bucketInfo.preSignupBucketId);
  const [overlay, setOverlay] = useState(hiddenOverlay);
  // Both social hooks share one overlay state, so whichever sets it last determines what the
  // screen shows.
  const social = {
    setOverlay,
    send,
    currentScreenName: screenName,
    userAuthenticatedFrom: USER_AUTHENTICATION_FLOWS.PRE_SIGNUP,
  };
  const { googleSignInPress, googleButtonsDisabled } = useGoogleSignin(social);
  const { onAppleButtonPress, appleButtonsDisabled } = useAppleSignin(social);

  // Serves the system's back through `useBackHandler` and is returned for a back button too.
  // `params` may be undefined, in which case `prevScreen` is sent as undefined.
  const handleBackButtonClick = () => {
    // Nothing comes before the first screen.
    if (screenName === APP_ROUTE_NAMES.Levels.Welcome) return;
    send('PREV', { prevScreen: params?.prevScreen });
  };
  useBackHandler(handleBackButtonClick);

  // Returns the press handler instead of running it, so calling `open` during render logs and
  // sends nothing.
  const open = (short_desc: string, text: string, event: FlowEventName) => () => {
    logClickEvent({ short_desc, text, type: TEXT });
    send(event, { screen: screenName });
  };

  // Either provider being busy or unavailable to press disables both buttons, as the flags are
  // joined. The bare `googleSignInPress` and `onAppleButtonPress` are returned too, but skip the
  // logging and the UXCam call that the `handle` versions make first.
  return {
    handleTOSClick: open('ClickTOS', 'Terms of service', 'GO_TO_TOS'),
    handlePrivacyPolicyClick: open('ClickPrivacyPolicy', 'Privacy Policy', 'GO_TO_PRIVACY_POLICY'),
    handleBackButtonClick,
    overlay,
    loginButtonsDisabled: googleButtonsDisabled || appleButtonsDisabled,
    googleSignInPress,
    onAppleButtonPress,
    preSignupBucketId,
    handleEmailLogin: () => {
      logSignInClick('EmailSignInClick', 'Continue with email ->', TERTIARY);
      send('LOGIN_VIA_EMAIL', { screen: screenName });
    },
    handleGoogleLogin: () => {
      logSignInClick('GoogleSignInClick', 'Continue with Google', PRIMARY);
      // Comes before the sign-in starts, as it does for Apple; email stays within the flow and
      // does without it.
      UXCamAllowForShortBreak();
      googleSignInPress();
    },
    handleAppleLogin: () => {
      logSignInClick('AppleSignInClick', 'Continue with Apple', PRIMARY);
      UXCamAllowForShortBreak();
      onAppleButtonPress();
    },
  };
};
