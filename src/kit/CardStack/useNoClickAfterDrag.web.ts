import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * A button moves with the card, so that the mouse is still over it at the end of a drag, and the
 * browser takes that for a click. Gives what to call when a drag starts.
 */
export const useNoClickAfterDrag = (view: RefObject<View | null>) => {
  const wasDragged = useRef(false);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const begin = () => {
      wasDragged.current = false;
      // The browser would drag what is selected around the card, and not the card.
      getSelection()?.removeAllRanges();
    };
    const swallow = (event: MouseEvent) => {
      const isByKeyboard = event.detail === 0;
      if (!wasDragged.current || isByKeyboard) return;
      event.stopPropagation();
      event.preventDefault();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', swallow, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', swallow, true);
    };
  }, [view]);
  return useCallback(() => {
    wasDragged.current = true;
  }, []);
};
