/*
 * Lets the browser stand in for a phone's notifications. Permission comes from the browser's own
 * `Notification`, while badge, delivered notifications and push token have nothing behind them
 * here. Taps are played by a message to the page or by its address, and both pass through `isData`
 * before the app gets them.
 */
import type { NotificationData, NotificationListener, NotificationPermission } from './types';

export type { NotificationData, NotificationPermission } from './types';

/**
 * Browsers say `default` while nobody has decided, which becomes `undetermined`.
 */
const named = (state: string): NotificationPermission =>
  state === 'granted' || state === 'denied' ? state : 'undetermined';

/**
 * `typeof` does not throw where the name is missing altogether; permission then counts as denied.
 */
const available = () => typeof Notification !== 'undefined';

export const getNotificationPermission = async (): Promise<NotificationPermission> =>
  available() ? named(Notification.permission) : 'denied';

export const requestNotificationPermission = async (): Promise<NotificationPermission> =>
  available() ? named(await Notification.requestPermission()) : 'denied';

export const resetBadge = async () => {};
export const clearDeliveredNotifications = async () => {};
export const getPushToken = async (): Promise<string | null> => null;

const isData = (value: unknown): value is NotificationData =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** `postMessage({ velmorNotification: { ... } })` in the page's console plays a tap on one. */
export const onNotification = (listener: NotificationListener) => {
  const receive = (event: MessageEvent) => {
    // Messages from frames or windows of another origin are ignored.
    if (event.origin !== window.location.origin) return;
    const data = (event.data as { velmorNotification?: unknown } | null)?.velmorNotification;
    if (isData(data)) listener(data, true);
  };
  window.addEventListener('message', receive);
  return () => window.removeEventListener('message', receive);
};

/** The page's address plays the tap: /?notification={"notificationInfo":{"route":"TAX_PROFILE"}}. */
export const getLaunchNotification = async (): Promise<NotificationData | null> => {
  const text = new URLSearchParams(window.location.search).get('notification');
  // Without the parameter `text` is null and is not parsed; `isData` then turns it down.
  const data: unknown = text && JSON.parse(text);
  return isData(data) ? data : null;
};
