import * as Notifications from 'expo-notifications';
import { isAndroid } from '../device';
import type { NotificationData, NotificationListener, NotificationPermission } from './types';

export type { NotificationData, NotificationPermission } from './types';

/** iPhones know quiet and temporary permissions too, and both let notifications through. */
const permissionOf = ({ status, ios }: Notifications.NotificationPermissionsStatus) => {
  if (!ios) return status as NotificationPermission;
  const { AUTHORIZED, NOT_DETERMINED } = Notifications.IosAuthorizationStatus;
  const isShown = ios.allowsDisplayInNotificationCenter || ios.allowsAlert || ios.allowsSound;
  if (ios.status >= AUTHORIZED || isShown) return 'granted';
  return ios.status === NOT_DETERMINED ? 'undetermined' : 'denied';
};

export const getNotificationPermission = async (): Promise<NotificationPermission> =>
  permissionOf(await Notifications.getPermissionsAsync());

/** Android asks nobody before the app has a channel; app.config.ts names it for what comes in. */
const makeChannel = async () => {
  if (!isAndroid) return;
  const importance = Notifications.AndroidImportance.DEFAULT;
  await Notifications.setNotificationChannelAsync('default', { name: 'Reminders', importance });
};

export const requestNotificationPermission = async (): Promise<NotificationPermission> => {
  await makeChannel();
  return permissionOf(await Notifications.requestPermissionsAsync());
};

/** The number on the app's icon. */
export const resetBadge = async () => {
  if ((await Notifications.getBadgeCountAsync()) > 0) await Notifications.setBadgeCountAsync(0);
};

export const clearDeliveredNotifications = () => Notifications.dismissAllNotificationsAsync();

/** On iPhones the content holds only what the package's own sender sends; others put it beside. */
const dataOf = ({ request }: Notifications.Notification): NotificationData => {
  const { content, trigger } = request;
  return content.data ?? (trigger && 'payload' in trigger ? trigger.payload : undefined) ?? {};
};

/** Once, since the phone keeps it while the app restarts. */
const takeLastTapped = (): NotificationData | null => {
  const response = Notifications.getLastNotificationResponse();
  if (!response) return null;
  Notifications.clearLastNotificationResponse();
  return dataOf(response.notification);
};

/** Hears of notifications that arrive while the app is open, and of those that are tapped. */
export const onNotification = (listener: NotificationListener) => {
  // The phone waits for this answer before it counts a notification as dealt with.
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: false,
      shouldShowList: false,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  });
  const subscriptions = [
    Notifications.addNotificationReceivedListener((notification) =>
      listener(dataOf(notification), false),
    ),
    Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      Notifications.clearLastNotificationResponse();
      listener(dataOf(notification), true);
    }),
  ];
  // The phone keeps a tap for which nobody listened yet.
  const tapped = takeLastTapped();
  if (tapped) listener(tapped, true);
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/** The notification whose tap opened the app. */
export const getLaunchNotification = async (): Promise<NotificationData | null> => takeLastTapped();

export const getPushToken = async (): Promise<string | null> => {
  try {
    await makeChannel();
    return (await Notifications.getDevicePushTokenAsync()).data;
  } catch {
    return null;
  }
};
