/*
 * Fades its children in and out as `isVisible` changes. They stay mounted throughout; touches and
 * screen readers are switched at once, without waiting for the fade.
 */
import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useEffectEvent } from '@/platform/effectEvent';

export type FadingAnimationProps = {
  isVisible: boolean;
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const FadingAnimation = (props: FadingAnimationProps) => {
  const { isVisible, duration = 250, delay = 0, style, children } = props;
  // Starts at its target, so the first render shows no fade.
  const opacity = useSharedValue(isVisible ? 1 : 0);
  const fade = useEffectEvent(() => {
    const change = withTiming(isVisible ? 1 : 0, { duration, easing: Easing.linear });
    opacity.value = delay ? withDelay(delay, change) : change;
  });
  // Only `isVisible` starts a fade; a new `duration` or `delay` alone does not.
  useEffect(() => fade(), [isVisible]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View
      style={[style, fading, { pointerEvents: isVisible ? 'auto' : 'none' }]}
      aria-hidden={!isVisible}
    >
      {children}
    </Animated.View>
  );
};
