import { useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';

const STEP_MS = 1000;
const PAUSE_MS = 500;
const RISE = -50;

const step = (to: number) => withTiming(to, { duration: STEP_MS });
const after = (steps: number, to: number, pause = 0) =>
  withDelay(steps * STEP_MS + pause, step(to));

/** How the views of the review follow each other. */
export const useReviewFades = () => {
  const completeView = useSharedValue(0);
  const completeOffset = useSharedValue(0);
  const completeText = useSharedValue(0);
  const bucketView = useSharedValue(0);
  const bucketText = useSharedValue(0);
  const button = useSharedValue(0);
  const values = { completeView, completeOffset, completeText, bucketView, bucketText, button };
  return {
    values,
    /** What is to be reviewed next appears, then the way there. */
    showBucket: () => {
      bucketView.value = step(1);
      bucketText.value = after(1, 1);
      button.value = after(2, 1);
    },
    /** Praises the person; unless all is done, it makes room for what follows. */
    showComplete: (isAllDone: boolean) => {
      for (const value of Object.values(values)) value.value = 0;
      completeText.value = after(1, 1);
      if (isAllDone) {
        completeView.value = step(1);
        button.value = after(2, 1);
        return;
      }
      completeView.value = withSequence(step(1), after(1, 0, PAUSE_MS));
      completeOffset.value = after(2, RISE, PAUSE_MS);
    },
  };
};
