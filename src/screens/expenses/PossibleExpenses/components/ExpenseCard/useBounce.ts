import { useEffect } from 'react';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const START = -40;
/** Until the whole pile lies still. */
export const BOUNCE_MS = 1050;

const useOffset = (offset: SharedValue<number>) =>
  useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

/** A group that is decided all together drops into place like a small pile of cards. */
export const useBounce = (allTogether: boolean) => {
  const card = useSharedValue(0);
  const second = useSharedValue(0);
  const third = useSharedValue(0);
  useEffect(() => {
    if (!allTogether) {
      card.value = 0;
      return;
    }
    const bounce = (middle: number) =>
      withSequence(
        withTiming(20, { duration: 400 }),
        withTiming(-5, { duration: middle }),
        withTiming(0, { duration: 100 }),
      );
    card.value = START;
    card.value = bounce(300);
    second.value = withDelay(100, bounce(400));
    third.value = withDelay(150, bounce(400));
  }, [allTogether, card, second, third]);
  return { card: useOffset(card), second: useOffset(second), third: useOffset(third) };
};
