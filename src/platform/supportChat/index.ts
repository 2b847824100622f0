import { record } from '../recorder';

export type SupportUser = { email?: string; firstName?: string; lastName?: string; phone?: string };

const unreadListeners = new Set<(count: number) => void>();

export const startSupportChat = (settings: { appId: string; appKey: string }) =>
  record('supportChat', 'start', { configured: settings.appId !== '' });

export const setSupportUser = (user: SupportUser) => record('supportChat', 'setUser', user);

export const resetSupportUser = async () => record('supportChat', 'resetUser');

export const openSupportChat = () => record('supportChat', 'open');

export const getUnreadCount = async (): Promise<number> => 0;

export const subscribeToUnreadCount = (listener: (count: number) => void) => {
  unreadListeners.add(listener);
  return () => void unreadListeners.delete(listener);
};
