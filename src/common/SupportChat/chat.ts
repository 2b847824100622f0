import { SupportChatConfig } from '@/constants/buildConfig';
import {
  openSupportChat,
  type SupportUser,
  setSupportUser,
  startSupportChat,
} from '@/platform/supportChat';

/** Without an account at the chat service a press would lead nowhere. */
export const isFreshchatSupported = () => Boolean(SupportChatConfig.appId);

export const shouldShowFreshChatIcon = isFreshchatSupported;

/** Once in a process, before anything opens the chat. */
export const initializeFreshchat = () => {
  const { appId, appKey } = SupportChatConfig;
  if (!appId) return;
  startSupportChat({
    appId,
    appKey: appKey ?? '',
    notifications: { priority: 'high', sound: false },
    teamMemberInfo: true,
    cameraCapture: false,
    gallerySelection: true,
    responseExpectation: false,
    inAppBanner: false,
  });
};

type ChatUser = Pick<SupportUser, 'email' | 'firstName' | 'lastName'> & { tags?: string[] };

export const openFreshchat = ({ tags = [SupportChatConfig.topic], ...user }: ChatUser) => {
  if (!isFreshchatSupported()) return;
  setSupportUser(user);
  openSupportChat({ tags, title: '' });
};
