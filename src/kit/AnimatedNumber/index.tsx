import { useEffect } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { FontWeight } from '@/constants/typography';
import { Text } from '../Text';
import { themeColor } from '../theme';

export type AnimatedNumberProps = {
  /** A whole number of 0 or more. */
  value: number;
  fontSize?: number;
  fontWeight?: FontWeight;
  color?: string;
  /** Milliseconds of a change. */
  duration?: number;
};

type DigitProps = Required<Omit<AnimatedNumberProps, 'value'>> & { digit: number };

// Each digit is a window of one line on a strip with 0 to 9, three times. It rests on the middle ten:
// the animation overshoots, so there must be digits above the 0 and below the 9.
const FIRST = -10;
const REEL = Array.from({ length: 30 }, (_, index) => index % 10).join('\n');

const Digit = ({ digit, duration, ...look }: DigitProps) => {
  const height = Math.round(look.fontSize * 1.2);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(digit, { duration, easing: Easing.elastic(1) });
  }, [digit, duration, shown]);
  const rolling = useAnimatedStyle(() => ({
    transform: [{ translateY: (FIRST - shown.value) * height }],
  }));
  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={rolling}>
        <Text {...look} center style={[styles.reel, { lineHeight: height }]}>
          {REEL}
        </Text>
      </Animated.View>
    </View>
  );
};

/** A number whose digits roll from the old value to the new one. It starts at 0. */
export const AnimatedNumber = (props: AnimatedNumberProps) => {
  const { value, fontSize = 32, fontWeight = 'Bold', color = themeColor.white } = props;
  const digits = [...String(value)];
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={String(value)}>
      <View style={styles.row} aria-hidden>
        {digits.map((digit, index) => (
          <Digit
            // Counted from the right, so that each digit keeps its strip when 99 becomes 100.
            key={digits.length - index}
            digit={Number(digit)}
            duration={props.duration ?? 1400}
            {...{ fontSize, fontWeight, color }}
          />
        ))}
      </View>
    </View>
  );
};

const tabular: TextStyle = { fontVariant: ['tabular-nums'] };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  window: { overflow: 'hidden' },
  reel: tabular,
});
