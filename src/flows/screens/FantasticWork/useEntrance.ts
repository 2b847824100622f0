/*
 * Runs the timeline of the screen: shared values carry the movement, while three timers switch the
 * React state that decides what is mounted, which number is shown and whether touches count. Both
 * sides start in the same effect and use the same start times, so a changed constant moves them
 * together. The count is taken at the mount and later changes are ignored.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  Easing,
  type SharedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { isStill } from '@/kit/navigation/motion';
import { useEffectEvent } from '@/platform/effectEvent';

export const FRAME_TYPE = { FRAME_1: 1, FRAME_2: 2 } as const;

const ease = Easing.inOut(Easing.ease);
const elastic = Easing.elastic(1);

/** Milliseconds from the start. */
const COUNTER_APPEARS = 1800;
const COUNTING_STARTS = 2300;
const RESULT_APPEARS = 4300;
const STARS_START = 5200;

const CIRCLES_OPEN = 1400;
/**
 * One scale for each circle, matched by index, so both lists need as many entries as there are
 * circles.
 */
const GROWN = [1.5, 2, 2.5];
const SQUEEZED = [1.1, 1.15, 1.2];

const to = (value: number, duration: number, easing = ease) =>
  withTiming(value, { duration, easing });
/**
 * The delay runs from the moment this animation begins. Inside a sequence that is the end of the
 * step before, not the mount.
 */
const at = (start: number, value: number, duration: number, easing = ease) =>
  withDelay(start, to(value, duration, easing));

/** Runs once, from the mount: "Fantastic!", then the counter, then what to do next. */
export const useEntrance = (categoryCount: number) => {
  const { height } = useWindowDimensions();
  const [frame, setFrame] = useState<number>(FRAME_TYPE.FRAME_1);
  const [countTo, setCountTo] = useState(0);
  const [isResultShown, setIsResultShown] = useState(false);

  const doneOpacity = useSharedValue(0);
  const doneOffset = useSharedValue(50);
  const groupOpacity = useSharedValue(0);
  const groupOffset = useSharedValue(0);
  const bottomOpacity = useSharedValue(0);
  const headingOffset = useSharedValue(0);
  const viewAllOpacity = useSharedValue(0);
  // Starts 10 points above its place and drops into it.
  const viewAllOffset = useSharedValue(-10);
  const circle1 = useSharedValue(1);
  const circle2 = useSharedValue(1);
  const circle3 = useSharedValue(1);
  const glowOpacity = useSharedValue(0);
  const twinkle = useSharedValue(0);
  const circles: SharedValue<number>[] = [circle1, circle2, circle3];

  const enter = useEffectEvent(() => {
    // 300 in, 1200 held and 300 out make 1800 ms, just when the counter's frame replaces the
    // praise.
    doneOpacity.value = withSequence(to(1, 300), withDelay(1200, to(0, 300)));
    doneOffset.value = to(0, 500);

    groupOpacity.value = at(COUNTER_APPEARS, 1, 300);
    // The first move of the group ends at 1800 + 500 = 2300 ms, so waiting another 2000 starts the
    // second at 4300, with the result. The circles open until 2300 + 1400 = 3700 and wait 600 to
    // meet the same moment. Changing a duration here shifts the step after it.
    const rest = RESULT_APPEARS - COUNTING_STARTS;
    groupOffset.value = withSequence(
      at(COUNTER_APPEARS, -height / 8, 500),
      at(rest, -height / 5, 500),
    );
    circles.forEach((circle, index) => {
      circle.value = withSequence(
        at(COUNTING_STARTS, GROWN[index], CIRCLES_OPEN, Easing.out(Easing.sin)),
        at(rest - CIRCLES_OPEN, SQUEEZED[index], 900, elastic),
      );
    });

    bottomOpacity.value = at(RESULT_APPEARS, 1, 300);
    viewAllOpacity.value = at(RESULT_APPEARS, 1, 300, elastic);
    viewAllOffset.value = at(RESULT_APPEARS, 0, 500, elastic);
    headingOffset.value = at(RESULT_APPEARS, -height / 9, 500, elastic);
    glowOpacity.value = at(RESULT_APPEARS, 1, 400);
    // Repeats without end and in reverse, so the value swings between 0 and 1 instead of jumping
    // back.
    twinkle.value = withDelay(STARS_START, withRepeat(to(1, 1000), -1, true));

    // For those who want less motion all stands there at once.
    const pace = isStill ? 0 : 1;
    const timers = [
      setTimeout(setFrame, COUNTER_APPEARS * pace, FRAME_TYPE.FRAME_2),
      setTimeout(setCountTo, COUNTING_STARTS * pace, categoryCount),
      setTimeout(setIsResultShown, RESULT_APPEARS * pace, true),
    ];
    // Clears what is still pending, so no timer sets state after an unmount.
    return () => timers.forEach(clearTimeout);
  });
  useEffect(() => enter(), []);

  return {
    frame,
    countTo,
    isResultShown,
    circles,
    ...{ doneOpacity, doneOffset, groupOpacity, groupOffset, bottomOpacity, headingOffset },
    ...{ viewAllOpacity, viewAllOffset, glowOpacity, twinkle },
  };
};
