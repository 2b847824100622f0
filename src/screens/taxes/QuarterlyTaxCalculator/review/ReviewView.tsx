/*
 * Lays out a picture with a heading below it and fades both by shared values that the caller owns
 * and animates, so a fade needs no new render.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/kit/Text';

type Props = {
  /** The picture above the text. */
  children: ReactNode;
  text: string;
  opacity: SharedValue<number>;
  textOpacity: SharedValue<number>;
  /**
   * Shifts the whole view vertically; left out, the view stays at 0.
   */
  offset?: SharedValue<number>;
};

/** A picture that appears, and then what it is about. */
export const ReviewView = ({ children, text, opacity, textOpacity, offset }: Props) => {
  const view = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset?.value ?? 0 }],
  }));
  // The heading lies inside the fading view, so the two opacities multiply: at 1 and 0.5 the text
  // is half visible, and at 0 for the view it is hidden whatever its own value.
  const heading = useAnimatedStyle(() => ({ opacity: textOpacity.value }));
  return (
    <Animated.View style={[viewStyles.view, view]}>
      {children}
      <Animated.View style={heading}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {text}
        </Text>
      </Animated.View>
    </Animated.View>
  );
};

const viewStyles = StyleSheet.create({ view: { alignItems: 'center', gap: 24 } });
