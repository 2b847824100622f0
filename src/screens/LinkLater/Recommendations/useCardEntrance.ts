/*
 * Drives three animated styles from whether a card is in front: one slides, one fades in and one
 * blinks.
 */
import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const CARD_TEXT_ANIMATION_TIME = 450;
const STEP = { duration: CARD_TEXT_ANIMATION_TIME };
const BLINK = { duration: 350 };
const BELOW = 38;

/** The texts of a card come in one after the other, each time it is the one in front. */
export const useCardEntrance = (isInFront: boolean) => {
  const offset = useSharedValue(BELOW);
  const opacity = useSharedValue(0);
  const blink = useSharedValue(1);
  useEffect(() => {
    // A card that leaves the front jumps back to its start values without motion, ready for the
    // next entrance.
    offset.value = isInFront ? withTiming(0, STEP) : BELOW;
    // The fade waits out the slide: it starts at 450 ms and ends at 900 ms.
    opacity.value = isInFront ? withDelay(CARD_TEXT_ANIMATION_TIME, withTiming(1, STEP)) : 0;
    // The -1 repeats without end and true reverses each run; setting 1 stops it.
    blink.value = isInFront ? withRepeat(withTiming(0, BLINK), -1, true) : 1;
  }, [isInFront, offset, opacity, blink]);
  return {
    sliding: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })),
    fading: useAnimatedStyle(() => ({ opacity: opacity.value })),
    blinking: useAnimatedStyle(() => ({ opacity: blink.value })),
  };
};
