import { useEffect, useSyncExternalStore } from 'react';

/** Something that any number of views can hold at a time. */
export const createHold = () => {
  const holders = new Set<symbol>();
  const listeners = new Set<() => void>();
  const tell = () => {
    for (const listener of [...listeners]) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  const isHeld = () => holders.size > 0;
  return {
    isHeld,
    useHold: (holds: boolean) => {
      useEffect(() => {
        if (!holds) return;
        const own = Symbol();
        holders.add(own);
        tell();
        return () => {
          holders.delete(own);
          tell();
        };
      }, [holds]);
    },
    useIsHeld: () => useSyncExternalStore(subscribe, isHeld, isHeld),
  };
};
