import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { tappableArea, themeColor } from '@/kit/theme';

export { openFreshchat, shouldShowFreshChatIcon } from './chat';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** The way to the support team, at the right of a nav bar. */
export const RightCTAHelpText = ({ onPress, style }: Props) => (
  <Touchable
    onPress={onPress}
    style={style}
    hitSlop={tappableArea.imgIcon}
    accessibilityLabel="Chat with support"
  >
    <Icon type="CHAT_INSIDE_QUESTION" color={themeColor.white} />
  </Touchable>
);
