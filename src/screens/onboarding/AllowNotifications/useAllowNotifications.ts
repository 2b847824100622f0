/*
 * Decides what a press on "Allow notifications" does and how the user leaves the screen. The first
 * press shows the system's question, a later one opens the app settings, and both paths log the
 * event twice, once per analytics sink, before they move on. All moves go through the levels
 * machine, with the route params carried along.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { openAppSettings } from '@/platform/links';
import { requestNotificationPermission } from '@/platform/notifications';
import { customIosNotifPopupTimeAndCount } from '@/services/actions/bookkeeping';
import {
  getUserNotificationResponseFormatted,
  registerDevice,
} from '@/services/actions/deviceRegistration';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { keepNotificationAnswer } from '@/services/actions/notificationAnswer';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { dispatch, getState } from '@/store/storeRef';

const short_desc = 'AllowNotificationsOnClickAllow';
const logAllow = (extraParams: Record<string, unknown>) =>
  logClickEvent({ short_desc, text: 'Allow', type: CLICK_EVENT_TYPE.PRIMARY, extraParams });

export const useAllowNotifications = () => {
  const ifInFront = useIfInFront();
  const { params } = useAppRoute<'AllowNotifications'>();
  const { send } = useLevelsSubscriber();
  const { prevScreen, isPlaidFlow2 } = params ?? {};

  // A late answer must not take the next level's step as well.
  const moveForward = () => ifInFront(() => send('NEXT', { prevScreen, isPlaidFlow2 }));

  // Without prevScreen there is no event to send, so a back press does nothing here.
  const onBackPress = () => {
    if (prevScreen) send(getPrevScreenEvent(prevScreen));
  };
  useBackHandler(onBackPress);

  const askInSettings = () => {
    const moreInfo = 'User taken to app-settings page';
    logAllow({ moreInfo });
    webengageTrackEvent(short_desc, { moreInfo });
    // Not awaited, and a failure is swallowed: the step forward follows at once, whether or not
    // the settings open.
    openAppSettings().catch(() => {});
    moveForward();
  };

  const ask = async () => {
    // A failed request becomes undefined, which skips logging, keeping and registering but still
    // reaches moveForward.
    const permission = await requestNotificationPermission().catch(() => undefined);
    if (permission) {
      const userResponse = getUserNotificationResponseFormatted(permission);
      logAllow({
        userResponse,
        moreInfo: "after onClick of 'Allow Permission'",
        moreInfo2: '0:not determined,1: denied,2: approved',
      });
      webengageTrackEvent(short_desc, {
        userResponse,
        moreInfo:
          "This response is after on-click of 'Allow Permission'. 0: not determined, 1: denied, 2: approved.",
      });
      keepNotificationAnswer(permission);
      // Any answer is logged and kept, but only 'granted' registers the device. Registration is
      // not awaited, so a slow backend does not delay the next screen.
      if (permission === 'granted') void dispatch(registerDevice(getState().profile.userType));
    }
    moveForward();
  };

  return {
    moveForward,
    onBackPress,
    requestPermissionAndNavigate: () => {
      // The system asks only once; afterwards its settings are the only way.
      const wasAsked = getState().popUpDetails.nativeIosNotifPopupShown;
      // Must stay below the reading of wasAsked, so that what this press records cannot change the
      // branch it takes.
      dispatch(customIosNotifPopupTimeAndCount());
      if (wasAsked) askInSettings();
      else void ask();
    },
  };
};
