import { useEffect, useSyncExternalStore } from 'react';

const open = new Set<symbol>();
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

/** For what takes the whole attention: while it is open, no prompt opens by itself. */
export const useHeldAttention = (isOpen = true) => {
  useEffect(() => {
    if (!isOpen) return;
    const own = Symbol();
    open.add(own);
    tell();
    return () => {
      open.delete(own);
      tell();
    };
  }, [isOpen]);
};

/** Whether a sheet, a modal or the like is open. */
export const isAttentionHeld = () => open.size > 0;

export const useIsAttentionHeld = () =>
  useSyncExternalStore(subscribe, isAttentionHeld, isAttentionHeld);
