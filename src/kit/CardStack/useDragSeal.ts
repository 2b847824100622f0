/*
 * Holds the current seal and the one timer that may remove it. `show` leaves a pending timer
 * running, so `keep` has to be called as well if a new seal must outlast an earlier `clearSoon`.
 */
import { useEffect, useRef, useState } from 'react';
import { useStable } from '../hooks/useStable';

const STAYS_MS = 500;

/** The stamp on the top card, which names what a drag stands for. */
export const useDragSeal = <Seal extends string>() => {
  const [sealType, setSealType] = useState<Seal>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const seal = useStable({
    show: (mark: string) => setSealType(mark as Seal),
    keep: () => clearTimeout(timer.current),
    clear: () => {
      clearTimeout(timer.current);
      setSealType(undefined);
    },
    // Restarts the wait on each call, so the delay counts from the last one.
    clearSoon: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setSealType(undefined), STAYS_MS);
    },
  });
  return { sealType, seal };
};
