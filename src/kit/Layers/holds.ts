/*
 * Keeps a set of current holders outside of React and lets components follow it. Each call of
 * createHold makes a store of its own: useHold adds a holder in an effect and removes it on
 * cleanup, tell then wakes the subscribers, and these read again whether anything is held or how
 * high.
 */
import { useEffect, useSyncExternalStore } from 'react';

/** Something that any number of views can hold at a time, each as high as it needs. */
export const createHold = () => {
  const holders = new Map<symbol, number>();
  const listeners = new Set<() => void>();
  const tell = () => {
    // Goes through a copy, as a listener may subscribe or unsubscribe others while it is being
    // told.
    for (const listener of [...listeners]) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  const isHeld = () => holders.size > 0;
  // The 0 is the answer when nobody holds; without it Math.max of nothing would give -Infinity.
  // Holders of 8 and 163 give 163.
  const getHeight = () => Math.max(0, ...holders.values());
  return {
    isHeld,
    useHold: (holds: boolean | number) => {
      // True counts as a height of 1 and false as 0, which holds nothing.
      const height = Number(holds);
      useEffect(() => {
        if (height === 0) return;
        // A symbol for each effect run keeps two views of the same height apart, so one leaving
        // does not end the hold of the other.
        const own = Symbol();
        holders.set(own, height);
        tell();
        return () => {
          holders.delete(own);
          tell();
        };
      }, [height]);
    },
    useIsHeld: () => useSyncExternalStore(subscribe, isHeld, isHeld),
    useHeight: () => useSyncExternalStore(subscribe, getHeight, getHeight),
  };
};
