import * as Notifications from 'expo-notifications';
import type { NotificationPermission } from './types';

export type { NotificationPermission } from './types';

export const getNotificationPermission = async (): Promise<NotificationPermission> =>
  (await Notifications.getPermissionsAsync()).status as NotificationPermission;

export const requestNotificationPermission = async (): Promise<NotificationPermission> =>
  (await Notifications.requestPermissionsAsync()).status as NotificationPermission;

export const clearDeliveredNotifications = () => Notifications.dismissAllNotificationsAsync();

/** The link that the notification carries with which the app was opened. */
export const getLastTappedLink = async (): Promise<string | null> => {
  const response = await Notifications.getLastNotificationResponseAsync();
  const link = response?.notification.request.content.data?.link;
  return typeof link === 'string' ? link : null;
};

export const getPushToken = async (): Promise<string | null> => {
  try {
    return (await Notifications.getDevicePushTokenAsync()).data;
  } catch {
    return null;
  }
};
