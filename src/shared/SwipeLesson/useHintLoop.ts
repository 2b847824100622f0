/*
 * Runs an endless to-and-fro between 0 and 1 on a shared value, and hands its start and reset to
 * the caller through a ref. The loop starts by itself on mount, and again when one of the timings
 * changes.
 */
import { type RefObject, useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export type HintLoop = { start: () => void; reset: () => void };

export type HintTiming = {
  initialDelay: number;
  animationDuration: number;
  animationDelay: number;
};

const RESET_MS = 100;

const linearly = (to: number, duration: number) =>
  withTiming(to, { duration, easing: Easing.linear });

/** How far the hint is, from 0 (at rest) to 1; the slot receives what starts and stops it. */
export const useHintLoop = (slot: RefObject<HintLoop | null>, timing: HintTiming) => {
  const { initialDelay, animationDuration, animationDelay } = timing;
  const hint = useSharedValue(0);
  useEffect(() => {
    const loop: HintLoop = {
      start: () => {
        // Part of the repeated sequence, so the initial delay comes back in each round: delays of
        // 500 and 200 with a duration of 300 make a round of 1300 ms.
        const there = withDelay(initialDelay, linearly(1, animationDuration));
        const back = withDelay(animationDelay, linearly(0, animationDuration));
        hint.value = withRepeat(withSequence(there, back), -1);
      },
      reset: () => {
        // Assigning a new animation replaces the endless one, so this both stops the loop and
        // glides back to rest.
        hint.value = linearly(0, RESET_MS);
      },
    };
    slot.current = loop;
    loop.start();
    return () => {
      cancelAnimation(hint);
      slot.current = null;
    };
  }, [slot, hint, initialDelay, animationDuration, animationDelay]);
  return hint;
};
