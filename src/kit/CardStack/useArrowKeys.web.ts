/*
 * Turns arrow keys pressed anywhere in the window into stack directions while listening is on. The
 * handler is read through a ref, so a new `onKey` on each render does not rebind the window
 * listener.
 */
import { useEffect, useRef } from 'react';
import type { StackDirection } from './deck';

const DIRECTIONS: Record<string, StackDirection | undefined> = {
  ArrowLeft: 'left',
  ArrowRight: 'right',
  ArrowUp: 'top',
  ArrowDown: 'bottom',
};

const USES_ARROWS =
  'input, textarea, select, [contenteditable="true"], [role="slider"], [role="dialog"]';

export const useArrowKeys = (onKey: (direction: StackDirection) => void, isListening: boolean) => {
  const latest = useRef(onKey);
  useEffect(() => {
    latest.current = onKey;
  });
  useEffect(() => {
    if (!isListening) return;
    const listener = (event: KeyboardEvent) => {
      const direction = DIRECTIONS[event.key];
      const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
      // A held key repeats its event; without `event.repeat` one long press could send off several
      // cards.
      if (!direction || hasModifier || event.repeat || event.defaultPrevented) return;
      if (event.target instanceof Element && event.target.closest(USES_ARROWS)) return;
      event.preventDefault();
      latest.current(direction);
    };
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, [isListening]);
};
