import type { StyleProp, ViewStyle } from 'react-native';
import { openSupportChat, type SupportUser, setSupportUser } from '@/platform/supportChat';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { themeColor } from '../theme';

const TOUCH_MARGIN = { top: 8, bottom: 8, left: 8, right: 8 };

/** Without an account at the chat service a press would lead nowhere. */
export const shouldShowFreshChatIcon = () => Boolean(process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID);

export const openFreshchat = (user: Pick<SupportUser, 'email' | 'firstName' | 'lastName'>) => {
  setSupportUser(user);
  openSupportChat();
};

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** The way to the support team, at the right of a nav bar. */
export const RightCTAHelpText = ({ onPress, style }: Props) => (
  <Touchable
    onPress={onPress}
    style={style}
    hitSlop={TOUCH_MARGIN}
    accessibilityLabel="Chat with support"
  >
    <Icon type="CHAT_INSIDE_QUESTION" color={themeColor.white} />
  </Touchable>
);
