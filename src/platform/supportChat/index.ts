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

export const getUnreadCount = async (): Promise<number> => 0;

export const subscribeToUnreadCount = (listener: (count: number) => void) => {
  unreadListeners.add(listener);
  return () => void unreadListeners.delete(listener);
};
