import { Platform } from 'react-native';
import {
  getLaunchNotification,
  getNotificationPermission,
  type NotificationData,
  onNotification,
  requestNotificationPermission,
  resetBadge,
} from '@/platform/notifications';
import { handleSupportNotification, isSupportNotification } from '@/platform/supportChat';
import { registerDevice } from '@/services/actions/deviceRegistration';
import { keepNotificationAnswer } from '@/services/actions/notificationAnswer';
import { dispatch, getState } from '@/store/storeRef';
import { BASIC_SUPPORTED_NAVIGATION_PREFIX } from '../links/prefixes';
import { isSignedIn } from './sessionToken';

/** Browsers want a tap before the question, so there the answer is only read. */
const askForPermission = () =>
  Platform.OS === 'web' ? getNotificationPermission() : requestNotificationPermission();

export const askForNotifications = async () => {
  const permission = await askForPermission().catch(() => undefined);
  if (!permission) return;
  keepNotificationAnswer(permission);
  // The system may have given the device a new address since the last time.
  if (permission === 'granted' && isSignedIn())
    await dispatch(registerDevice(getState().profile.userType));
};

const giveToSupportChat = async (data: NotificationData) => {
  if (await isSupportNotification(data)) handleSupportNotification(data);
};

export const followNotifications = () => {
  resetBadge().catch(() => undefined);
  return onNotification((data) => void giveToSupportChat(data).catch(() => undefined));
};

const firstValue = (record: unknown): unknown => Object.values(record ?? {})[0];

/** The marketing service's notifications carry the link of their first button. */
const linkIn = ({ source, cta_list, notificationInfo }: NotificationData): unknown => {
  if (source !== 'webengage') return (notificationInfo as { route?: unknown } | undefined)?.route;
  const button = firstValue(firstValue(cta_list));
  return (button as { deeplink?: unknown } | undefined)?.deeplink;
};

/** Where the notification leads whose tap opened the app. */
export const getLastNotifDeepLink = async (): Promise<string | null> => {
  const link = linkIn((await getLaunchNotification()) ?? {});
  if (typeof link !== 'string' || link === '') return null;
  return link.includes('://') ? link : `${BASIC_SUPPORTED_NAVIGATION_PREFIX}${link}`;
};
