/*
 * Animates its children between full size and a faded, half-size state whenever isVisible changes.
 * The children stay mounted and keep their layout space, so touch and reachability are switched
 * off separately, at once and not at the end of the animation.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { OUT_OF_REACH } from '@/kit/Layers/useLayer';
import { setInert } from '@/platform/reach';

type Props = {
  children: ReactNode;
  isVisible: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** Fades and shrinks its content away. What is hidden cannot be reached either. */
export const CollapseAnimation = ({ children, style, isVisible, duration = 250 }: Props) => {
  const view = useRef<View>(null);
  const shown = useSharedValue(1);
  useEffect(() => {
    setInert(view.current, !isVisible);
    shown.value = withTiming(isVisible ? 1 : 0, { duration, easing: Easing.linear });
  }, [isVisible, duration, shown]);
  // One value drives both effects: at 1 the content is opaque and full size, at 0.5 it has half
  // opacity and scale 0.75, at 0 it is transparent at scale 0.5.
  const animated = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ scale: 0.5 + shown.value / 2 }],
  }));
  return (
    <Animated.View
      ref={view}
      {...(isVisible ? undefined : OUT_OF_REACH)}
      style={[style, { pointerEvents: isVisible ? 'auto' : 'none' }, animated]}
    >
      {children}
    </Animated.View>
  );
};
