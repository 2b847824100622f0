import { Platform } from 'react-native';
import { getNotificationPermission, requestNotificationPermission } from '@/platform/notifications';
import { keepNotificationAnswer } from '@/services/actions/notificationAnswer';

/** Browsers want a tap before the question, so there the answer is only read. */
const askForPermission = () =>
  Platform.OS === 'web' ? getNotificationPermission() : requestNotificationPermission();

export const askForNotifications = async () => {
  const permission = await askForPermission().catch(() => undefined);
  if (permission) keepNotificationAnswer(permission);
};
