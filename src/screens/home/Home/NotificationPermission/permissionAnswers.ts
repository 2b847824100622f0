/*
 * Carries out the two answers to the notification pop-up. Allowing leads either to the system's
 * dialog or, if that was shown before, to the app settings; refusing is just logged. Both end by
 * dispatching the time and count of the showing.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { openAppSettings } from '@/platform/links';
import { requestNotificationPermission } from '@/platform/notifications';
import { customIosNotifPopupTimeAndCount } from '@/services/actions/bookkeeping';
import {
  getUserNotificationResponseFormatted,
  registerDevice,
} from '@/services/actions/deviceRegistration';
import { keepNotificationAnswer } from '@/services/actions/notificationAnswer';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';

const screen = 'CustomIosNOtifPermissionPopup';

const logAllow = (extraParams: Record<string, unknown>) =>
  logClickEvent({
    short_desc: 'OnClickAllowNotification',
    text: 'Allow notification',
    type: CLICK_EVENT_TYPE.PRIMARY,
    screen,
    extraParams,
  });

/**
 * Leaving for the settings returns no answer, so none is stored and the event says so. A failure
 * to open them is swallowed.
 */
const askInSettings = () => {
  logAllow({
    moreInfo: 'NativeNotificationPopupWasAlreadyShown',
    moreInfo2: 'User went to Settings:Velmor page',
    moreInfo3: 'CannotDetermineUserResponseImmediately',
  });
  openAppSettings().catch(() => {});
};

/**
 * A failed request becomes undefined and ends here, with no event, stored answer or registration.
 * Otherwise the answer is kept whatever it is, but the device is registered only if it is
 * 'granted'.
 */
const ask = async () => {
  const permission = await requestNotificationPermission().catch(() => undefined);
  if (!permission) return;
  logAllow({
    userResponse: getUserNotificationResponseFormatted(permission),
    moreInfo: "After onClick of 'Allow Permission'",
    moreInfo2: '0:not determined,1:denied,2:approved',
  });
  keepNotificationAnswer(permission);
  if (permission === 'granted') void dispatch(registerDevice(getState().profile.userType));
};

// Each answer counts as a showing, which hides the pop-up for at least a day.

export const allowNotifications = () => {
  // The system asks only once; afterwards its settings are the only way.
  if (getState().popUpDetails.nativeIosNotifPopupShown) askInSettings();
  else void ask();
  // Runs without waiting for ask, so the showing is counted even while the system's dialog is open
  // or if the request fails.
  dispatch(customIosNotifPopupTimeAndCount());
};

export const refuseNotifications = () => {
  // Read before the dispatch below, so the logged count does not yet include this showing.
  const { customIosNotifPopupCount, userNotificationResponse } = getState().popUpDetails;
  logClickEvent({
    short_desc: 'OnClickNotNow',
    text: 'Not now',
    type: CLICK_EVENT_TYPE.SECONDARY,
    screen,
    extraParams: {
      customIosNotificationPopupCount: customIosNotifPopupCount,
      moreInfoUserResponse: "User clicked on 'Not now'. 0: not determined, 1: denied, 2: approved.",
      userResponse: userNotificationResponse,
      moreInfo: 'iOS Only Event',
    },
  });
  dispatch(customIosNotifPopupTimeAndCount());
};
