import { type ReactNode, useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** In milliseconds: how long to wait, then how long the fade to this opacity takes. */
export type FadeStep = { wait?: number; to: number; duration: number };

type Props = {
  from: number;
  /** Read once. */
  steps: readonly FadeStep[];
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

// What fades here is to be read, so that it keeps its time for those who want less motion, too.
const always = ReduceMotion.Never;

export const FadeSteps = ({ from, steps, onEnd, style, children }: Props) => {
  const opacity = useSharedValue(from);
  const ended = useRef(onEnd);
  useEffect(() => {
    ended.current = onEnd;
  });
  const first = useRef(steps);
  useEffect(() => {
    const fades = first.current.map(({ wait = 0, to, duration }) =>
      withDelay(
        wait,
        withTiming(to, { duration, easing: Easing.linear, reduceMotion: always }),
        always,
      ),
    );
    opacity.value = withSequence(always, ...fades);
    const total = first.current.reduce((sum, { wait = 0, duration }) => sum + wait + duration, 0);
    const timer = setTimeout(() => ended.current?.(), total);
    return () => clearTimeout(timer);
  }, [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[style, fading]}>{children}</Animated.View>;
};
