/*
 * Shows an amount as a row of characters in which each digit is a column of 0 to 9, moved up and
 * down behind a window one line high. The formatted text is split: digits become `Digit` columns,
 * the other characters plain text. Screen readers get the whole text from the outer view, and the
 * row itself is hidden from them.
 */
import { memo, useEffect, useRef } from 'react';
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

const LINE_HEIGHT = 32;
const ROLL_MS = 900;
/**
 * The order matters, because each character's index is the number of lines its column moves up: a
 * 7 at 32 points a line sits at -224.
 */
const DIGITS = '0123456789'.split('');

type Look = {
  style?: StyleProp<TextStyle>;
  lineHeight?: number;
};
type DigitProps = { digit: number; from: number; line: number; style: StyleProp<TextStyle> };

const Digit = ({ digit, from, line, style }: DigitProps) => {
  // `from` counts only when the digit mounts. If it equals `digit`, the first animation ends where
  // it starts and nothing is seen to move.
  const position = useSharedValue(from);
  // A digit that changes in the middle of a roll carries on from where its column stands.
  useEffect(() => {
    position.value = withTiming(digit, { duration: ROLL_MS, easing: Easing.out(Easing.cubic) });
  }, [digit, position]);
  const rolled = useAnimatedStyle(() => ({
    transform: [{ translateY: -position.value * line }],
  }));
  return (
    <View style={[amountStyles.window, { height: line }]}>
      <Animated.View style={rolled}>
        {DIGITS.map((character) => (
          <Text key={character} fontWeight="SemiBold" style={style}>
            {character}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
};

/** Whole dollars, whose digits roll to each new amount, and to the first one if it `countsUp`. */
export const RollingAmount = memo(function RollingAmount({
  amount,
  style,
  lineHeight: line = LINE_HEIGHT,
  countsUp = false,
}: Look & { amount: number; countsUp?: boolean }) {
  const text = CurrencyNumberFormatNoDec(amount);
  // The caller's style comes last, but a different line height belongs in `lineHeight`, since the
  // window and the roll are computed from that.
  const look = [amountStyles.text, { height: line, lineHeight: line }, style];
  // False in the first render unless `countsUp`, so those digits start in place; digits that mount
  // later start from 0. A ref is enough, as the change needs no render.
  const isRolling = useRef(countsUp);
  useEffect(() => {
    isRolling.current = true;
  }, []);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={text}>
      <View aria-hidden style={[amountStyles.row, { height: line }]}>
        {text.split('').map((character, index) => {
          // Counted from the end, so that a digit keeps its place when the amount grows longer.
          const place = text.length - index;
          // When "950" becomes "1,050", the places 1 to 3 keep their columns and only the 1 at
          // place 5 mounts and rolls in.
          return /\d/.test(character) ? (
            <Digit
              key={place}
              digit={Number(character)}
              // A digit that joins the others rolls in as well.
              from={isRolling.current ? 0 : Number(character)}
              line={line}
              style={look}
            />
          ) : (
            <Text key={place} fontWeight="SemiBold" style={look}>
              {character}
            </Text>
          );
        })}
      </View>
    </View>
  );
});

const amountStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
  window: { overflow: 'hidden' },
  text: {
    fontSize: themefonts.fontL,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: themeColor.velmorGreen,
  },
});
