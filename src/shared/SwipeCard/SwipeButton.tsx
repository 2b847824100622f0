/*
 * Draws one action of a swipe card as an icon above a title in capitals. While the card's current
 * seal equals the button's action, the selected icon takes the place of the plain one. A tool tip,
 * when given, is wrapped around the same button and is visible at once.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { SealType } from '@/constants/helpers/seal';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { ToolTip, type ToolTipProps } from '@/kit/ToolTip';
import { themefonts } from '@/kit/theme';

type Props = {
  onPress: () => void;
  icon: ReactNode;
  selectedIcon: ReactNode;
  buttonTitle: string;
  titleStyles?: StyleProp<TextStyle>;
  disabled?: boolean;
  sealType?: SealType;
  /**
   * Compared with sealType as plain text, so it must be spelled like a seal: "Later" matches
   * 'Later', "later" does not.
   */
  action: string;
  /** Points at the button as long as it is given. */
  toolTip?: Omit<ToolTipProps, 'children' | 'isVisible'>;
};

export const SwipeButton = (props: Props) => {
  const { icon, selectedIcon, buttonTitle, titleStyles, disabled = false, action } = props;
  const { toolTip } = props;
  // A disabled button is dimmed to half opacity unless a tip points at it; then it keeps its full
  // strength but still takes no press.
  const button = (
    <Touchable
      onPress={props.onPress}
      disabled={disabled}
      accessibilityLabel={buttonTitle}
      style={[buttonStyles.button, disabled && !toolTip && buttonStyles.disabled]}
    >
      <View style={buttonStyles.icon}>{props.sealType === action ? selectedIcon : icon}</View>
      <Text fontWeight="SemiBold" style={[buttonStyles.title, titleStyles]}>
        {buttonTitle.toUpperCase()}
      </Text>
    </Touchable>
  );
  // Without a tip the button is all there is, as on most cards.
  return toolTip ? (
    <ToolTip {...toolTip} isVisible>
      {button}
    </ToolTip>
  ) : (
    button
  );
};

const buttonStyles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'flex-end', minWidth: 56 },
  disabled: { opacity: 0.5 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: themefonts.font10, lineHeight: 16, letterSpacing: 0.6, textAlign: 'center' },
});
