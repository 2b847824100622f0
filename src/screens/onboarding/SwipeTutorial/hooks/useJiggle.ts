import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const WAIT_MS = 200;
const SWINGS = [1, -1, 1, -1, 0];
const SWING_MS = 100;
const RADIANS = 0.1;

/** From its start until the card hangs still again. */
export const JIGGLE_MS = WAIT_MS + SWINGS.length * SWING_MS;

/** Shakes its head at a wrong swipe. */
export const useJiggle = () => {
  const lean = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${lean.value * RADIANS}rad` }] }));
  const jiggle = () => {
    const swings = SWINGS.map((to) =>
      withTiming(to, { duration: SWING_MS, easing: Easing.linear }),
    );
    lean.value = withDelay(WAIT_MS, withSequence(...swings));
  };
  return { jiggle, style };
};
