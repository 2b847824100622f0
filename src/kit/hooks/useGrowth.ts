import { useEffect } from 'react';
import {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/** The style of a card that grows from half its size as soon as it is there. */
export const useGrowth = (duration: number) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(1, { duration, easing: Easing.elastic(1) });
  }, [progress, duration]);
  return useAnimatedStyle(() => ({
    // The easing overshoots, and the card with it.
    transform: [
      { scale: interpolate(progress.value, [0, 0.5, 1], [0.5, 0.75, 1], Extrapolation.EXTEND) },
    ],
  }));
};
