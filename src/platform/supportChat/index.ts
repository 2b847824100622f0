import { localChat } from './local';
import { findService } from './service';
import type { SupportChat, SupportChatSettings, SupportUser } from './types';

export type { SupportChatSettings, SupportUser } from './types';

let chosen: SupportChat | undefined;
const chat = () => {
  chosen ??= findService() ?? localChat;
  return chosen;
};

/** Without the service nobody would answer. */
export const hasSupportChat = () => chat() !== localChat;

export const startSupportChat = (settings: SupportChatSettings) => chat().start(settings);

export const setSupportUser = (user: SupportUser) => chat().setUser(user);

export const resetSupportUser = async () => chat().resetUser();

/** Shows the conversations on these topics. */
export const openSupportChat = (view: { tags: string[]; title: string }) => chat().open(view);

/** Where the chat's own notifications are to be sent. */
export const setSupportPushToken = (token: string) => chat().setPushToken(token);

export const isSupportNotification = (data: Record<string, unknown>) =>
  chat().isOwnNotification(data);

/** A tapped one opens its conversation. */
export const handleSupportNotification = (data: Record<string, unknown>, wasTapped = false) =>
  chat().handleNotification(data, wasTapped);
