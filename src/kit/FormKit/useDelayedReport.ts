/*
 * A ref holds one waiting value with its timer; a new value replaces both and so restarts the
 * delay. The ref is emptied before reporting, so no value goes out twice.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';

/** Hands on the last of several quick values, at the latest when the screen closes. */
export const useDelayedReport = <T>(report: ((value: T) => void) | undefined, delay: number) => {
  const reportNow = useEffectEvent((value: T) => report?.(value));
  const waiting = useRef<{ value: T; timer: ReturnType<typeof setTimeout> }>(undefined);

  const deliver = useCallback(() => {
    const last = waiting.current;
    if (!last) return;
    clearTimeout(last.timer);
    waiting.current = undefined;
    reportNow(last.value);
  }, []);

  // Since deliver stays the same function, this cleanup waits for the unmount.
  useEffect(() => deliver, [deliver]);

  return useCallback(
    (value: T) => {
      clearTimeout(waiting.current?.timer);
      waiting.current = { value, timer: setTimeout(deliver, delay) };
    },
    [deliver, delay],
  );
};
