/*
 * Slides a card out and its successor in, or swaps them without a slide. The caller puts the
 * sliding style on an animated view and hands replace the change, which runs between the two
 * halves.
 */
import { LayoutAnimation, useWindowDimensions } from 'react-native';
import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { EXIT_ANIMATION_TIME } from '../../data/actionCardRules';

const { Types, Properties } = LayoutAnimation;
const scaling = { type: Types.easeInEaseOut, property: Properties.scaleXY };
const whatMoves = { duration: EXIT_ANIMATION_TIME, create: scaling, update: scaling };
const SLIDE = { duration: EXIT_ANIMATION_TIME };

/** A card leaves to the left, and what takes its place comes from the right. */
export const useSlidingOut = () => {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  const replace = (change: () => void, withExit: boolean) => {
    const changeNow = () => {
      // Has to come right before the change, because it animates only the next layout.
      LayoutAnimation.configureNext(whatMoves);
      change();
    };
    if (!withExit) return changeNow();
    const enter = () => {
      changeNow();
      // With a width of 400 the offset goes from 0 to -400, jumps to 400 and returns to 0.
      offset.value = withSequence(withTiming(width, { duration: 0 }), withTiming(0, SLIDE));
    };
    // The callback runs on the UI thread, while enter changes React state and so must go back to
    // the JavaScript side.
    offset.value = withTiming(-width, SLIDE, () => scheduleOnRN(enter));
  };
  return { sliding, replace };
};
