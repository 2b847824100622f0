/*
 * Reads the notification permission, keeps it in the store as a status and reports the device to
 * the backend. registerDevice looks up the permission, then the push token, and passes both facts
 * to sendDeviceInfoWithAppsflyerId, which adds an install id if there is one. A failed permission
 * lookup, install id or upload does not stop the flow.
 */
import type { UserType } from '@/constants/buckets';
import { NOTIF_STATUS, type NotifStatus } from '@/constants/environment';
import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import { platformName } from '@/platform/device';
import {
  getNotificationPermission,
  getPushToken,
  type NotificationPermission,
} from '@/platform/notifications';
import { setSupportPushToken } from '@/platform/supportChat';
import { appsflyerClient, captureSentryException } from '@/services/analytics/sinks';
import { updateDeviceInfo } from '@/services/api/device';
import type { Thunk } from '@/store/storeRef';
import { setUserNotifResponse } from './bookkeeping';

const STATUS_OF_PERMISSION: Record<NotificationPermission, NotifStatus> = {
  granted: NOTIF_STATUS.AUTHORIZED,
  denied: NOTIF_STATUS.DENIED,
  undetermined: NOTIF_STATUS.UNKNOWN,
};

export const getUserNotificationResponseFormatted = (permission: NotificationPermission) =>
  STATUS_OF_PERMISSION[permission];

const findInstallId = async (): Promise<{ appsflyer_id?: string }> => {
  // The empty object is spread into the request, so without an install id the key is absent.
  if (!appsflyerClient) return {};
  try {
    return { appsflyer_id: await appsflyerClient.getInstallId() };
  } catch (error) {
    captureSentryException(error, 'AppsflyerIDError');
    return {};
  }
};

/** Tells the backend where notifications for this user can be sent. */
export const sendDeviceInfoWithAppsflyerId = async (options: {
  deviceId: string;
  notificationStatus: boolean;
  userType: UserType;
}): Promise<void> => {
  const installId = await findInstallId();
  try {
    await updateDeviceInfo({
      device_id: options.deviceId,
      notification_status: options.notificationStatus,
      platform: platformName.toUpperCase(),
      ...installId,
    });
  } catch (error) {
    // For a user type that is not expected to have a token yet, a failed upload passes without a
    // report.
    if (isAuthTokenExpectedToBePresent(options.userType))
      captureSentryException(error, 'UpdateDeviceInfoError');
  }
};

/** Asks nobody anything: who has not allowed notifications is registered without an address. */
export const registerDevice =
  (userType: UserType): Thunk<Promise<void>> =>
  async (dispatch) => {
    // A failed lookup counts as undetermined, so registration goes on with status UNKNOWN, an
    // empty device id and notification_status false.
    const permission = await getNotificationPermission().catch(() => 'undetermined' as const);
    const status = getUserNotificationResponseFormatted(permission);
    dispatch(setUserNotifResponse(status));
    const isAllowed = status === NOTIF_STATUS.AUTHORIZED;
    // The token is requested only once permission is granted. If none comes, the id is empty while
    // notificationStatus stays true, because that follows the permission alone.
    const deviceId = (isAllowed && (await getPushToken())) || '';
    if (deviceId) setSupportPushToken(deviceId);
    await sendDeviceInfoWithAppsflyerId({ deviceId, notificationStatus: isAllowed, userType });
  };
