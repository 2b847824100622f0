/*
 * Wraps any content and lays a small pill over the centre of its top edge. The badge's props are
 * split here: some style the pill and its holder, and the rest pass through to the text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '@/common/Text';
import { themeColor } from '@/common/theme';

type BadgeProps = Omit<TextProps, 'children' | 'style'> & {
  value?: string;
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type Props = { style?: StyleProp<ViewStyle>; badgeProps?: BadgeProps; children: ReactNode };

/** Pins a badge on the middle of the top border of what it wraps. */
export const BadgeWrapper = ({ style, badgeProps = {}, children }: Props) => {
  // The remaining props are spread after the default type and colour, so a caller can override
  // both.
  const { value, containerStyle, badgeStyle, textStyle, ...textProps } = badgeProps;
  return (
    <View style={style}>
      <View style={[badgeStyles.place, containerStyle]}>
        <View style={[badgeStyles.pill, badgeStyle]}>
          <Text type="S" color={themeColor.black} {...textProps} style={textStyle}>
            {value}
          </Text>
        </View>
      </View>
      {children}
    </View>
  );
};

/**
 * Used for both the height and the upward shift: 24 / 2 = 12, which puts the border through the
 * pill's middle. Changing it here keeps the two in step.
 */
const HEIGHT = 24;

/**
 * The holder has no height and ignores touches, so the badge neither moves the content nor blocks
 * presses on it.
 */
const badgeStyles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 0,
    alignItems: 'center',
    zIndex: 100,
    pointerEvents: 'none',
  },
  pill: {
    height: HEIGHT,
    justifyContent: 'center',
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    backgroundColor: themeColor.velmorGreen,
    transform: [{ translateY: -HEIGHT / 2 }],
  },
});
