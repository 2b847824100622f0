/*
 * Runs four one-second animations in turn and reports the phase reached. The phase drives
 * everything: it selects the animation, whose end raises the phase, which starts the next effect.
 */
import { useEffect, useState } from 'react';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const PHASE = {
  NOT_STARTED: 0,
  SOLID_PROGRESS_DONE: 1,
  FIRST_MILESTONE_REACHED: 2,
  SECOND_PROGRESS_DONE: 3,
  SECOND_MILESTONE_REACHED: 4,
} as const;

const STEP_MS = 1000;
const FAINT = 0.2;

/** Plays the steps one after the other, each from the phase that the one before has reached. */
export const useMilestoneSteps = (firstPhase: number) => {
  const [phase, setPhase] = useState(firstPhase);
  const solidAcquaProgress = useSharedValue(0);
  const firstMilestoneOpacity = useSharedValue(FAINT);
  const secondProgress = useSharedValue(0);
  const secondMilestoneOpacity = useSharedValue(FAINT);

  useEffect(() => {
    // The index is the phase that has been reached, so this order must match PHASE. Phase 4 finds
    // no entry and ends the sequence.
    const step = [
      { value: solidAcquaProgress, end: 100 },
      { value: firstMilestoneOpacity, end: 1 },
      { value: secondProgress, end: 100 },
      { value: secondMilestoneOpacity, end: 1 },
    ][phase];
    if (!step) return;
    step.value.value = withTiming(step.end, { duration: STEP_MS }, (isFinished) => {
      'worklet';
      // The callback runs on the UI thread, so the state change is scheduled back onto the React
      // Native thread. A cancelled animation reports false and does not advance.
      if (isFinished) scheduleOnRN(setPhase, phase + 1);
    });
    return () => cancelAnimation(step.value);
  }, [phase]);

  return {
    phase,
    solidAcquaProgress,
    firstMilestoneOpacity,
    secondProgress,
    secondMilestoneOpacity,
  };
};
