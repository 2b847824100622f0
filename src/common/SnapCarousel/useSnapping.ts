import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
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
};

/** The place that a carousel shows, in cards, and the drag that moves it from one to the next. */
export const useSnapping = ({ count, snapWidth, index, onSettle }: Options) => {
  const position = useSharedValue(index);
  useEffect(() => {
    position.value = withTiming(index, SNAP);
  }, [index, position]);

  const last = count - 1;
  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onUpdate(({ translationX }) => {
      const wanted = index - translationX / snapWidth;
      const inside = Math.min(Math.max(wanted, 0), last);
      position.value = inside + (wanted - inside) * RESISTANCE;
    })
    .onEnd(({ translationX, velocityX }) => {
      const isFling = Math.abs(velocityX) > FLING_VELOCITY;
      const steps = isFling ? -Math.sign(velocityX) : Math.round(-translationX / snapWidth);
      const next = Math.min(Math.max(index + steps, 0), last);
      position.value = withTiming(next, SNAP);
      if (next !== index) scheduleOnRN(onSettle, next);
    });

  return { position, drag };
};
