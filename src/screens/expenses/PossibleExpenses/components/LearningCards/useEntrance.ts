/*
 * Animates the entrance of a learning card and hands back one animated style for each part of the
 * layout. Each value begins at its start offset on mount and runs on its own clock: most hold for
 * 1.5 seconds, the examples for 2 and the button for 3, and each then moves for one second. Only
 * these delays keep the parts in order; no part waits for another to report its end.
 */
import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import {
  Easing,
  type EasingFunction,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const MOVE_MS = 1000;
const NAME_ALONE_MS = 1500;
const EXAMPLES_WAIT_MS = 2000;
/**
 * 2000 + 1000 = 3000 ms, the moment the examples come to rest; a longer move therefore holds the
 * button back as well.
 */
const BUTTON_WAITS_MS = EXAMPLES_WAIT_MS + MOVE_MS;

const PICTURE_OVERLAP = 36;
/**
 * A scale rather than a font size, so the text is not laid out again on each frame.
 */
const NAME_SHRINKS_TO = 20 / 24;

const EASE = Easing.inOut(Easing.ease);
const QUADRATIC = Easing.inOut(Easing.quad);
const SPRINGY = Easing.elastic(1);

const opacityOf = (offset: number) => {
  'worklet';
  // At an offset of 31 the opacity is 0.25; the clamp keeps it at 0 beyond 50, so a part shows
  // only near its place.
  return interpolate(offset, [0, 12, 50], [1, 0.5, 0], 'clamp');
};

const useMove = (from: number, to: number, delay: number, easing: EasingFunction) => {
  const value = useSharedValue(from);
  // The easing is a dependency, so callers pass a constant of the module; one made during a render
  // would start the move again each time.
  useEffect(() => {
    value.value = withDelay(delay, withTiming(to, { duration: MOVE_MS, easing }));
  }, [value, to, delay, easing]);
  return value;
};

const useFade = (value: SharedValue<number>) => useAnimatedStyle(() => ({ opacity: value.value }));

/**
 * At first the category's picture and name stand alone in the middle; then they rise, and the tip, the
 * examples and the button come in, one after the other.
 */
export const useEntrance = (hasExamples: boolean) => {
  const [{ width, height }] = useState(() => Dimensions.get('window'));
  const bar = useMove(0, 1, NAME_ALONE_MS, EASE);
  const intro = useMove(height / (hasExamples ? 4 : 8), 0, NAME_ALONE_MS, EASE);
  /** 1 while the picture and the name stand alone. */
  const alone = useMove(1, 0, NAME_ALONE_MS, EASE);
  const tip = useMove(height * 0.3, 0, NAME_ALONE_MS, QUADRATIC);
  const examples = useMove(width, 0, EXAMPLES_WAIT_MS, QUADRATIC);
  const button = useMove(0, 1, BUTTON_WAITS_MS, SPRINGY);

  return {
    bar: useFade(bar),
    button: useFade(button),
    intro: useAnimatedStyle(() => ({ transform: [{ translateY: intro.value }] })),
    heading: useAnimatedStyle(() => ({
      opacity: alone.value,
      marginBottom: alone.value * 28,
      transform: [{ translateY: alone.value * 50 }],
    })),
    name: useAnimatedStyle(() => ({
      marginTop: -PICTURE_OVERLAP - alone.value * 9,
      transform: [
        { translateY: alone.value * 25 },
        { scale: NAME_SHRINKS_TO + alone.value * (1 - NAME_SHRINKS_TO) },
      ],
    })),
    tip: useAnimatedStyle(() => ({
      opacity: opacityOf(tip.value),
      transform: [{ translateY: tip.value }],
    })),
    examples: useAnimatedStyle(() => ({
      opacity: opacityOf(examples.value),
      transform: [{ translateX: examples.value }],
    })),
  };
};
