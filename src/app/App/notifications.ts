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
import { type AppFields, followLink } from './fields';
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

const giveToSupportChat = async (data: NotificationData, wasTapped: boolean) => {
  try {
    if (await isSupportNotification(data)) handleSupportNotification(data, wasTapped);
  } catch {
    // The conversation still shows it.
  }
};

/** Android hands inner records over as text. */
const unpacked = (value: unknown): unknown =>
  typeof value === 'string' ? JSON.parse(value) : value;

const firstValue = (record: unknown): unknown => Object.values(record ?? {})[0];

/** The marketing service's notifications carry the link of their first button. */
const linkIn = ({ source, cta_list, notificationInfo }: NotificationData): unknown => {
  if (source !== 'webengage') {
    return (unpacked(notificationInfo) as { route?: unknown } | undefined)?.route;
  }
  const button = firstValue(firstValue(unpacked(cta_list)));
  return (button as { deeplink?: unknown } | undefined)?.deeplink;
};

const findLink = (data: NotificationData): string | null => {
  try {
    const link = linkIn(data);
    if (typeof link !== 'string' || link === '') return null;
    return link.includes('://') ? link : `${BASIC_SUPPORTED_NAVIGATION_PREFIX}${link}`;
  } catch {
    return null;
  }
};

export const followNotifications = (app: AppFields) => {
  resetBadge().catch(() => undefined);
  return onNotification((data, wasTapped) => {
    void giveToSupportChat(data, wasTapped);
    const url = wasTapped && findLink(data);
    if (url) followLink(app, url);
  });
};

/** Where the notification leads whose tap opened the app. */
export const getLastNotifDeepLink = async (): Promise<string | null> => {
  const data = await getLaunchNotification();
  if (!data) return null;
  void giveToSupportChat(data, true);
  return findLink(data);
};
