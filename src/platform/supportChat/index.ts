import { record } from '../recorder';

export type SupportUser = { email?: string; firstName?: string; lastName?: string; phone?: string };

const unreadListeners = new Set<(count: number) => void>();

export type SupportChatSettings = {
  appId: string;
  appKey: string;
  notifications: { priority: 'high' | 'low'; sound: boolean };
  teamMemberInfo: boolean;
  cameraCapture: boolean;
  gallerySelection: boolean;
  responseExpectation: boolean;
  inAppBanner: boolean;
};

export const startSupportChat = ({ appId, appKey, ...options }: SupportChatSettings) =>
  record('supportChat', 'start', options);

export const setSupportUser = (user: SupportUser) => record('supportChat', 'setUser', user);

export const resetSupportUser = async () => record('supportChat', 'resetUser');

/** Shows the conversations on these topics. */
export const openSupportChat = (view: { tags: string[]; title: string }) =>
  record('supportChat', 'open', view);

/** Where the chat's own notifications are to be sent. */
export const setSupportPushToken = (token: string) =>
  record('supportChat', 'setPushToken', { length: token.length });

export const isSupportNotification = async (data: Record<string, unknown>): Promise<boolean> =>
  data.source === 'supportChat';

export const handleSupportNotification = (data: Record<string, unknown>) =>
  record('supportChat', 'notification', data);

export const getUnreadCount = async (): Promise<number> => 0;

export const subscribeToUnreadCount = (listener: (count: number) => void) => {
  unreadListeners.add(listener);
  return () => void unreadListeners.delete(listener);
};
