import { useRef } from 'react';
import { Animated } from 'react-native';

const FADE_MS = 1000;
const PAUSE_MS = 500;
const RISE = -50;

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: FADE_MS, useNativeDriver: true });

const createFades = () => {
  const values = {
    completeView: new Animated.Value(0),
    completeOffset: new Animated.Value(0),
    completeText: new Animated.Value(0),
    bucketView: new Animated.Value(0),
    bucketText: new Animated.Value(0),
    button: new Animated.Value(0),
  };
  const { completeView, completeOffset, completeText, bucketView, bucketText, button } = values;
  let running: Animated.CompositeAnimation | undefined;
  const play = (steps: Animated.CompositeAnimation[]) => {
    running?.stop();
    running = Animated.sequence(steps);
    running.start();
  };
  return {
    values,
    stop: () => running?.stop(),
    /** What is to be reviewed next appears, then the way there. */
    showBucket: () => play([move(bucketView, 1), move(bucketText, 1), move(button, 1)]),
    /** Praises the person; unless all is done, it makes room for what follows. */
    showComplete: (isAllDone: boolean) => {
      running?.stop();
      for (const value of Object.values(values)) value.setValue(0);
      const leave = Animated.parallel([move(completeView, 0), move(completeOffset, RISE)]);
      const rest = isAllDone ? [move(button, 1)] : [Animated.delay(PAUSE_MS), leave];
      play([move(completeView, 1), move(completeText, 1), ...rest]);
    },
  };
};

/** How the views of the review follow each other. */
export const useReviewFades = () => {
  const fades = useRef<ReturnType<typeof createFades>>(undefined);
  fades.current ??= createFades();
  return fades.current;
};
