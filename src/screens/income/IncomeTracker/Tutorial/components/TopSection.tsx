/*
 * Tells the user which way to swipe, with an arrow, a sentence that has one highlighted part and,
 * for some directions, a longer explanation. The arrow follows a hint loop that the owner controls
 * through loopAnimationRef. The band around it fades out by itself once startAnimation turns true
 * and returns when the next instruction is in place.
 */
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useIsLow } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { type HintLoop, type HintTiming, useHintLoop } from '@/shared/SwipeLesson/useHintLoop';
import { getSwipeInfoData, type SwipeDirection } from '../data/lessons';

const FADE_MS = 500;
/** Until shortly after the next lesson has begun. */
const HIDDEN_MS = 1100;
const SHIFT = 1.5;
/**
 * At a hint value of 1 the arrow is 1 + 0.5 = 1.5 times as long and has moved by 1.5.
 */
const STRETCH = 0.5;
/**
 * Left is negative because x grows to the right; down is positive because y grows downwards.
 */
const SIGNS = { right: 1, left: -1, down: 1 };

type Props = HintTiming & {
  swipeDirection: SwipeDirection;
  /** The card has been swiped: what was asked for is done. */
  startAnimation: boolean;
  loopAnimationRef: RefObject<HintLoop | null>;
};

/** Moves in time with the hint of the card. */
const Arrow = ({ swipeDirection, loopAnimationRef, ...timing }: Omit<Props, 'startAnimation'>) => {
  const hint = useHintLoop(loopAnimationRef, timing);
  const shift = SHIFT * SIGNS[swipeDirection];
  const isDown = swipeDirection === 'down';
  // The translation is listed before the scale, so the shift stays as computed; the other way
  // round it would be multiplied by the scale too.
  const stretched = useAnimatedStyle(() => {
    const scale = 1 + STRETCH * hint.value;
    const way = shift * hint.value;
    return {
      transform: isDown
        ? [{ translateY: way }, { scaleY: scale }]
        : [{ translateX: way }, { scaleX: scale }],
    };
  });
  return (
    <Animated.Image
      source={getSwipeInfoData(swipeDirection).arrow()}
      resizeMode="contain"
      alt=""
      style={[styles.arrow, isDown && styles.narrow, stretched]}
    />
  );
};

export const TopSection = ({ startAnimation, ...arrow }: Props) => {
  const { words, isLarge, subText } = getSwipeInfoData(arrow.swipeDirection);
  const [before, highlighted, after] = words;
  const isLow = useIsLow();
  // Kept here and not in Arrow, whose key remounts it for each new direction; a fade under way
  // outlasts the change of lesson.
  const opacity = useSharedValue(1);
  useEffect(() => {
    // Only a change to true starts a fade. The band is gone after 500 ms and back at 500 + 1100 =
    // 1600, while the outcome message ends at about 1500, so the words change unseen. The change
    // back to false falls into that gap and must leave the running sequence alone.
    if (!startAnimation) return;
    // Reduced motion is overruled at every step, since the time spent at opacity 0 is what hides
    // the change of words.
    const always = ReduceMotion.Never;
    opacity.value = withSequence(
      always,
      withTiming(0, { duration: FADE_MS, reduceMotion: always }),
      withDelay(HIDDEN_MS, withTiming(1, { duration: 0, reduceMotion: always }), always),
    );
  }, [startAnimation, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View aria-live="polite" style={[styles.band, isLow && styles.lowBand, fading]}>
      <View style={styles.line}>
        <Arrow key={arrow.swipeDirection} {...arrow} />
        <Text fontSize={themefonts.font12} color={themeColor.silver} style={styles.words}>
          {before}
          <Text fontSize={isLarge ? themefonts.font16 : themefonts.font12} fontWeight="SemiBold">
            {highlighted}
          </Text>
          {after}
        </Text>
      </View>
      {subText ? (
        <Text fontSize={themefonts.font12} center style={styles.subText}>
          {subText}
        </Text>
      ) : null}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  band: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  lowBand: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', gap: 0, paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  arrow: { width: 36, height: 32 },
  narrow: { width: 20 },
  words: { flexShrink: 1, lineHeight: 24 },
  subText: { maxWidth: 340, marginHorizontal: 24, lineHeight: 18 },
});
