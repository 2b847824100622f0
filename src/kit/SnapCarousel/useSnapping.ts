import { useEffect, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SNAP = { duration: 200 };
const FLING_VELOCITY = 400;
/** Past the ends the cards follow the finger only this much. */
const RESISTANCE = 0.3;

type Options = {
  count: number;
  /** From the middle of one card to the middle of the next. */
  snapWidth: number;
  index: number;
  onSettle: (index: number) => void;
  /** After the last card comes the first one again. */
  isLooping?: boolean;
  /** Follows the cards as they move, in points. */
  scrollX?: SharedValue<number>;
};

/** The shorter way from one card of a loop to another. */
export const shortestWay = (distance: number, count: number) => {
  'worklet';
  return distance - count * Math.round(distance / count);
};

/** The place that a carousel shows, in cards, and the drag that moves it from one to the next. */
export const useSnapping = (options: Options) => {
  const { count, snapWidth, index, onSettle, isLooping = false, scrollX } = options;
  const position = useSharedValue(index);
  // A loop counts on beyond its last card, or it would run all the way back to the first.
  const resting = useRef(index);
  if (isLooping) resting.current += shortestWay(index - resting.current, count);
  else resting.current = index;
  const place = resting.current;
  useEffect(() => {
    position.value = withTiming(place, SNAP);
  }, [place, position]);
  useAnimatedReaction(
    () => position.value * snapWidth,
    (offset) => {
      if (scrollX) scrollX.value = offset;
    },
    [snapWidth, scrollX],
  );

  const [first, last] = isLooping ? [-Infinity, Infinity] : [0, count - 1];
  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onUpdate(({ translationX }) => {
      const wanted = place - translationX / snapWidth;
      const inside = Math.min(Math.max(wanted, first), last);
      position.value = inside + (wanted - inside) * RESISTANCE;
    })
    .onEnd(({ translationX, velocityX }) => {
      const isFling = Math.abs(velocityX) > FLING_VELOCITY;
      const steps = isFling ? -Math.sign(velocityX) : Math.round(-translationX / snapWidth);
      const next = Math.min(Math.max(place + steps, first), last);
      position.value = withTiming(next, SNAP);
      if (next !== place) scheduleOnRN(onSettle, ((next % count) + count) % count);
    });

  return { position, drag };
};
