/*
 * Moves and fades its children with one shared number, `progress`, that runs from 0 to 1. An
 * effect starts the run on mount and whenever `startAnimation` changes, and the animated style
 * derives both opacity and offset from that number.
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
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/platform/effectEvent';

export type DriftAnimationProps = {
  children?: ReactNode;
  /** How far below their place the children start. */
  initialPosition?: number;
  duration?: number;
  delay?: number;
  startAnimation?: boolean;
  /** They are seen from the start, and only rise. */
  withoutFade?: boolean;
  style?: StyleProp<ViewStyle>;
  onFinish?: () => void;
};

/** Fades its children in while they rise to their place. */
export const DriftAnimation = (props: DriftAnimationProps) => {
  const { children, initialPosition = 75, duration = 500, delay = 300 } = props;
  const { startAnimation = true, withoutFade = false, style, onFinish } = props;
  const progress = useSharedValue(0);
  const reportFinished = useEffectEvent(() => onFinish?.());

  const drift = useEffectEvent(() => {
    // Until the first start `progress` stays 0, so the children are laid out but unseen, unless
    // `withoutFade` is set.
    if (!startAnimation) return;
    const rise = withTiming(1, { duration, easing: Easing.inOut(Easing.ease) }, (isFinished) => {
      'worklet';
      // A run cut short by another is not reported. The callback runs on the UI thread, so
      // `onFinish` has to be scheduled back.
      if (isFinished) scheduleOnRN(reportFinished);
    });
    // Back to the beginning, or a second start would have no way left to go.
    progress.value = 0;
    progress.value = withDelay(delay, rise);
  });
  useEffect(() => drift(), [startAnimation]);

  // With the default 75, a progress of 0.4 leaves the children 45 points below their place.
  const drifting = useAnimatedStyle(() => ({
    opacity: withoutFade ? 1 : progress.value,
    transform: [{ translateY: initialPosition * (1 - progress.value) }],
  }));
  return <Animated.View style={[drifting, style]}>{children}</Animated.View>;
};
