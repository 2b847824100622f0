import { useEffect } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** How long each of the two steps takes in which the texts appear. */
const CARD_TEXT_ANIMATION_TIME = 450;
const HEADER_STARTS_BELOW = 38;
const step = { duration: CARD_TEXT_ANIMATION_TIME };
const blink = { duration: 350 };

/** The texts of the card in view appear one after the other, and again at each return to it. */
export const useCardEntrance = (isActive: boolean) => {
  const headerOffset = useSharedValue(HEADER_STARTS_BELOW);
  const textOpacity = useSharedValue(0);
  const warningOpacity = useSharedValue(0);

  useEffect(() => {
    if (!isActive) return;
    headerOffset.value = withTiming(0, step);
    textOpacity.value = withDelay(CARD_TEXT_ANIMATION_TIME, withTiming(1, step));
    warningOpacity.value = withRepeat(withSequence(withTiming(1, blink), withTiming(0, blink)), -1);
    return () => {
      cancelAnimation(warningOpacity);
      headerOffset.value = HEADER_STARTS_BELOW;
      textOpacity.value = 0;
      warningOpacity.value = 0;
    };
  }, [isActive, headerOffset, textOpacity, warningOpacity]);

  return {
    headerStyle: useAnimatedStyle(() => ({ transform: [{ translateY: headerOffset.value }] })),
    textStyle: useAnimatedStyle(() => ({ opacity: textOpacity.value })),
    warningStyle: useAnimatedStyle(() => ({ opacity: warningOpacity.value })),
  };
};
