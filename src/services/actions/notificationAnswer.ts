/*
 * Brings the system's permission into the stored form, reports it to analytics beside the answer
 * held before, and then stores it with the mark that the system's popup was shown.
 */
import type { NotificationPermission } from '@/platform/notifications';
import { onAllowingNotification } from '@/services/analytics/userMoments';
import { dispatch, getState } from '@/store/storeRef';
import { setNativeIosNotifPopupShown, setUserNotifResponse } from './bookkeeping';
import { getUserNotificationResponseFormatted } from './deviceRegistration';

/** Keeps what the system says after the user was asked for notifications. */
export const keepNotificationAnswer = (permission: NotificationPermission) => {
  const newUserResponse = getUserNotificationResponseFormatted(permission);
  // Has to be read before the dispatch below replaces it.
  const prevUserResponse = getState().popUpDetails.userNotificationResponse;
  onAllowingNotification({ prevUserResponse, newUserResponse });
  dispatch(setUserNotifResponse(newUserResponse));
  dispatch(setNativeIosNotifPopupShown());
};
