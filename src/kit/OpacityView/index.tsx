/*
 * Renders children at a given opacity, choosing a plain view for a number and an animated one for
 * a shared value.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props<Opacity> = { opacity: Opacity; style?: StyleProp<ViewStyle>; children?: ReactNode };

/**
 * A component of its own, since the hook may not be called conditionally. The animated opacity
 * comes last and wins over one in `style`.
 */
const Following = ({ opacity, style, children }: Props<SharedValue<number>>) => {
  const following = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[style, following]}>{children}</Animated.View>;
};

/** A view of a fixed opacity, or of one that follows an animation. */
export const OpacityView = ({ opacity, style, children }: Props<number | SharedValue<number>>) =>
  typeof opacity === 'number' ? (
    <View style={[style, { opacity }]}>{children}</View>
  ) : (
    <Following opacity={opacity} style={style}>
      {children}
    </Following>
  );
