import { useEffect, useRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { useInsets } from '@/kit/BottomSheet/context';
import { useEffectEvent } from '@/platform/effectEvent';
import { EXIT_ANIMATION_TIME } from './useLeavingCards';

/** From the top and the right edge of the window to the pile of cards for later. */
const PILE = { top: 40, right: 32 };
const towardsPile = { duration: EXIT_ANIMATION_TIME, easing: Easing.out(Easing.exp) };

/** A card put off flies to its pile, a removed one up and away; from another screen once that is left. */
export const useCardExit = (
  { exitAnimation = false, can_show }: RecommendationRecord,
  isFocused: boolean,
) => {
  const place = useRef<View>(null);
  const window = useWindowDimensions();
  const { top: safeTop } = useInsets();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const scale = useSharedValue(1);

  const move = useEffectEvent(() => {
    if (!exitAnimation) {
      x.value = 0;
      y.value = 0;
      scale.value = 1;
      return;
    }
    if (!isFocused) return;
    if (!can_show) {
      y.value = withTiming(-window.height, { duration: EXIT_ANIMATION_TIME });
      return;
    }
    place.current?.measureInWindow((_left, top, _width, height) => {
      x.value = withTiming(window.width / 2 - PILE.right, towardsPile);
      y.value = withTiming(-(top + height / 2 - PILE.top - safeTop), towardsPile);
      scale.value = withTiming(0, towardsPile);
    });
  });
  useEffect(() => move(), [exitAnimation, isFocused]);

  const exitStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));
  return { place, exitStyle };
};
