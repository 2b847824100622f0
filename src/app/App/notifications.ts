import { Platform } from 'react-native';
import { getNotificationPermission, requestNotificationPermission } from '@/platform/notifications';
import { setNativeIosNotifPopupShown, setUserNotifResponse } from '@/services/actions/bookkeeping';
import { getUserNotificationResponseFormatted } from '@/services/actions/deviceRegistration';
import { onAllowingNotification } from '@/services/analytics/userMoments';
import { dispatch, getState } from '@/store/storeRef';

/** Browsers want a tap before the question, so there the answer is only read. */
const askForPermission = () =>
  Platform.OS === 'web' ? getNotificationPermission() : requestNotificationPermission();

export const askForNotifications = async () => {
  const permission = await askForPermission().catch(() => undefined);
  if (!permission) return;
  const newUserResponse = getUserNotificationResponseFormatted(permission);
  const prevUserResponse = getState().popUpDetails.userNotificationResponse;
  onAllowingNotification({ prevUserResponse, newUserResponse });
  dispatch(setUserNotifResponse(newUserResponse));
  dispatch(setNativeIosNotifPopupShown());
};
