/*
 * Prepares what the email screen needs around its form: route parameters with defaults, the
 * overlay state and the way back. The same goBack is registered with the back handler and returned
 * for the button on screen.
 */
import { useEffect, useState } from 'react';
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { UXCamHideAllTextFields } from '@/services/analytics/sinks';
import { useSelector } from '@/store/useSelector';
import type { EnterEmailParams } from '../routes';
import { SIGN_UP_STATE } from './signUpState';

const { EnterEmail, Welcome } = APP_ROUTE_NAMES.Levels;
/**
 * The button title is set from the start, and an update that keeps the other fields keeps it too.
 */
const hiddenOverlay: ScreenOverlayProps = {
  overlayType: OVERLAY_TYPE.NONE,
  isVisible: false,
  buttonTitle: 'Go Back',
};

export const usePreEnterEmail = ({ route }: { route: { params?: EnterEmailParams } }) => {
  const { dontCreateNewUser = false, screen } = route.params ?? {};
  const { send } = useLevelsSubscriber();
  const [overlay, setOverlay] = useState(hiddenOverlay);
  // Used only when the route names no opener: bucket M returns to Welcome, others to the sign-up
  // landing.
  const signUpScreen = useSelector(({ bucketInfo }) =>
    bucketInfo.preSignupBucketId === PRE_SIGNUP_BUCKETS.M ? Welcome : SIGN_UP_STATE,
  );
  const goBack = () => send(getPrevScreenEvent(screen || signUpScreen));
  useBackHandler(goBack);
  // Runs once per mount; what the call returns is handed to React as the effect's cleanup.
  useEffect(() => UXCamHideAllTextFields(EnterEmail), []);
  return { dontCreateNewUser, screen, overlay, setOverlay, goBack };
};
