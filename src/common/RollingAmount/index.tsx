/*
 * Shows an amount as a row of characters in which each digit is a full column from 0 to 9 behind a
 * window one line high. RollingAmount formats the number and splits it, and each Digit slides its
 * own column until the wanted figure stands in the window. Other characters, such as separators,
 * are plain text and do not move.
 */
import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';

/**
 * The height of a line is also the distance between two digits, so the text, the window and the
 * shift must share it: digit 7 moves the column by -224.
 */
const LINE = 32;
const ROLL_MS = 900;
const DIGITS = '0123456789'.split('');

type Look = { style?: StyleProp<TextStyle> };

const Digit = ({ digit, style }: Look & { digit: number }) => {
  // Starting at the digit itself means that a newly mounted column shows it at once, without
  // rolling up from 0.
  const position = useSharedValue(digit);
  useEffect(() => {
    // The timing starts from wherever the column is now, so a new amount that arrives in the
    // middle of a roll does not make it jump.
    position.value = withTiming(digit, { duration: ROLL_MS, easing: Easing.out(Easing.cubic) });
  }, [digit, position]);
  const rolled = useAnimatedStyle(() => ({
    transform: [{ translateY: -position.value * LINE }],
  }));
  return (
    <View style={amountStyles.window}>
      <Animated.View style={rolled}>
        {DIGITS.map((character) => (
          <Text key={character} fontWeight="SemiBold" style={[amountStyles.text, style]}>
            {character}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
};

/** Whole dollars, whose digits roll to each new amount. */
export const RollingAmount = memo(function RollingAmount({
  amount,
  style,
}: Look & { amount: number }) {
  // Screen readers get this whole text as one label instead of ten figures per column.
  const text = CurrencyNumberFormatNoDec(amount);
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={text} style={amountStyles.row}>
      {text.split('').map((character, index) => {
        // Counted from the end, so that a digit keeps its place when the amount grows longer.
        const place = text.length - index;
        // From "$9,999" to "$10,000" place 5 rolls from 9 back to 0, while place 6 changes from
        // "$" to a new column that starts at 1.
        return /\d/.test(character) ? (
          <Digit key={place} digit={Number(character)} style={style} />
        ) : (
          <Text key={place} fontWeight="SemiBold" style={[amountStyles.text, style]}>
            {character}
          </Text>
        );
      })}
    </View>
  );
});

const amountStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', height: LINE, overflow: 'hidden' },
  window: { height: LINE, overflow: 'hidden' },
  text: {
    height: LINE,
    lineHeight: LINE,
    fontSize: themefonts.fontL,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: themeColor.velmorGreen,
  },
});
