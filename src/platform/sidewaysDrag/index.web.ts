import type { ScrollView } from 'react-native';

/**
 * A browser's scroll view never reports the end of a drag, and a mouse cannot drag it at all. Here
 * it can, and `onEnd` hears of both.
 */
export const watchSidewaysDrag = (view: ScrollView | null, onEnd: () => void) => {
  const element = view?.getScrollableNode() as HTMLElement | undefined;
  if (!element) return () => {};
  let start: { x: number; left: number; isMouse: boolean } | undefined;

  const begin = ({ clientX, pointerType }: PointerEvent) => {
    start = { x: clientX, left: element.scrollLeft, isMouse: pointerType === 'mouse' };
  };
  const move = ({ clientX }: PointerEvent) => {
    if (start?.isMouse) element.scrollLeft = start.left + start.x - clientX;
  };
  const end = () => {
    const hasMoved = start && start.left !== element.scrollLeft;
    start = undefined;
    if (hasMoved) onEnd();
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  element.addEventListener('pointerdown', begin, { signal });
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', end, { signal });
  // A finger that scrolls has no pointer any more, but still ends its touch.
  element.addEventListener('touchend', end, { signal, passive: true });
  return () => listeners.abort();
};
