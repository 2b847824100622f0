/*
 * Animates the classified amount through one shared value that runs from 0 to 1, with 0.5 as the
 * resting place, and calls onEnd when the time of the whole movement is over.
 */
import { useEffect, useRef } from 'react';
import Animated, {
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';

const MOVE_MS = 500;
const STAY_MS = 2000;
const WAY = 50;
/** Without its motion the amount would never be seen. */
const always = ReduceMotion.Never;

/** Rises into its place, stays for a moment and leaves upwards. */
export const ClassifiedAmount = ({ amount, onEnd }: { amount: number; onEnd: () => void }) => {
  // Holds the newest callback, so a parent that passes a new function on each render does not
  // restart the animation or the timer.
  const latestOnEnd = useRef(onEnd);
  useEffect(() => {
    latestOnEnd.current = onEnd;
  }, [onEnd]);
  const progress = useSharedValue(0);
  useEffect(() => {
    const move = { duration: MOVE_MS, reduceMotion: always };
    progress.value = withSequence(
      always,
      withTiming(0.5, move),
      withDelay(STAY_MS, withTiming(1, move), always),
    );
    // Runs beside the animation with the same length: 500 + 2000 + 500 = 3000 ms. Unmounting
    // earlier clears it, and onEnd is then not called.
    const timer = setTimeout(() => latestOnEnd.current(), MOVE_MS + STAY_MS + MOVE_MS);
    return () => clearTimeout(timer);
  }, [progress]);
  // At progress 0.25 the text is half visible and 25 below its place; at 0.75 it is half visible
  // and 25 above.
  const moved = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.5, 1], [0, 1, 0]),
    transform: [{ translateY: interpolate(progress.value, [0, 0.5, 1], [WAY, 0, -WAY]) }],
  }));
  return (
    <Animated.View style={moved}>
      <Text accessibilityRole="header" type="H6" fontWeight="SemiBold" center>
        <Text type="H6" fontWeight="SemiBold" color={themeColor.incomeViolet}>
          {CurrencyNumberFormatNoDec(amount)}
        </Text>
        {' in income deposits classified'}
      </Text>
    </Animated.View>
  );
};
