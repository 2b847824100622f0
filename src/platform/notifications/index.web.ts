import type { NotificationPermission } from './types';

export type { NotificationPermission } from './types';

const named = (state: string): NotificationPermission =>
  state === 'granted' || state === 'denied' ? state : 'undetermined';

const available = () => typeof Notification !== 'undefined';

export const getNotificationPermission = async (): Promise<NotificationPermission> =>
  available() ? named(Notification.permission) : 'denied';

export const requestNotificationPermission = async (): Promise<NotificationPermission> =>
  available() ? named(await Notification.requestPermission()) : 'denied';

export const clearDeliveredNotifications = async () => {};
export const getLastTappedLink = async (): Promise<string | null> => null;
export const getPushToken = async (): Promise<string | null> => null;
