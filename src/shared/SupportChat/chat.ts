/*
 * Wraps the support chat of the platform layer: start it once, then name the user and open it,
 * each a no-op where the chat is not supported.
 */
import { SupportChatConfig } from '@/constants/buildConfig';
import {
  hasSupportChat,
  openSupportChat,
  type SupportUser,
  setSupportUser,
  startSupportChat,
} from '@/platform/supportChat';

export const isFreshchatSupported = hasSupportChat;

/**
 * The function itself, not its result: it has to be called, as the bare name is truthy on any
 * device.
 */
export const shouldShowFreshChatIcon = isFreshchatSupported;

/** Once in a process, before anything opens the chat. */
export const initializeFreshchat = () => {
  if (!isFreshchatSupported()) return;
  const { appId = '', appKey = '' } = SupportChatConfig;
  startSupportChat({
    appId,
    appKey,
    notifications: { priority: 'high', sound: false },
    teamMemberInfo: true,
    cameraCapture: false,
    gallerySelection: true,
    responseExpectation: false,
    inAppBanner: false,
  });
};

type ChatUser = Pick<SupportUser, 'email' | 'firstName' | 'lastName'> & { tags?: string[] };

/**
 * The configured topic stands in when tags are left out; an empty list is kept as it is.
 */
export const openFreshchat = ({ tags = [SupportChatConfig.topic], ...user }: ChatUser) => {
  if (!isFreshchatSupported()) return;
  setSupportUser(user);
  openSupportChat({ tags, title: '' });
};
