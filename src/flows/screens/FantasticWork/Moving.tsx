/*
 * Wraps children in an animated view whose opacity, vertical offset and scale are each optional.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = {
  opacity?: SharedValue<number>;
  /** Points below its place. */
  offset?: SharedValue<number>;
  scale?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A view that follows animated values. */
export const Moving = ({ opacity, offset, scale, style, children }: Props) => {
  // A value left out rests at its neutral: opacity 1, offset 0, scale 1. Being last in the style
  // array, these override an opacity or transform in the given style.
  const moving = useAnimatedStyle(() => ({
    opacity: opacity ? opacity.value : 1,
    transform: [{ translateY: offset ? offset.value : 0 }, { scale: scale ? scale.value : 1 }],
  }));
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
};
