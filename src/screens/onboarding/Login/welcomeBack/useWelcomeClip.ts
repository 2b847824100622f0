/*
 * Watches a clip with one timer that starts on mounting, so even a clip that never begins comes to
 * an end.
 */
import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import type { VideoProgress } from '@/platform/video';

const STUCK_AFTER_MS = 5000;

/** Calls `onOver` once: when the clip has ended, or when it stands still for too long. */
export const useWelcomeClip = (onOver: () => void) => {
  const over = useRef(onOver);
  // Renewed on each render, so a late timer calls the latest callback.
  over.current = onOver;
  const clip = useRef({ isOver: false, position: 0 }).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const end = () => {
    clearTimeout(timer.current);
    if (clip.isOver) return;
    clip.isOver = true;
    over.current();
  };
  const wait = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(end, STUCK_AFTER_MS);
  };
  const begin = useEffectEvent(() => {
    wait();
    return () => clearTimeout(timer.current);
  });
  useEffect(() => begin(), []);

  return {
    onEnd: end,
    onProgress: ({ currentTime }: VideoProgress) => {
      // Only a move forward restarts the wait: after 2.0, another report of 2.0 leaves the timer
      // running.
      if (clip.isOver || currentTime <= clip.position) return;
      clip.position = currentTime;
      wait();
    },
  };
};
