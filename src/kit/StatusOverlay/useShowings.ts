import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';

type Showing = { isFirst: boolean };

/**
 * Calls `onShow` each time the overlay appears, and what it returned once the overlay no longer
 * shows a loader.
 */
export const useShowings = (
  isVisible: boolean | undefined,
  isLoading: boolean,
  onShow: (showing: Showing) => (() => void) | undefined,
) => {
  const show = useEffectEvent(onShow);
  const before = useRef<{ isVisible?: boolean }>(undefined);
  const end = useRef<() => void>(undefined);

  useEffect(() => {
    const previous = before.current;
    before.current = { isVisible };
    const hasAppeared = isVisible && (!previous || previous.isVisible === false);
    if (hasAppeared) end.current = show({ isFirst: !previous });
    else if (!isVisible || !isLoading) {
      end.current?.();
      end.current = undefined;
    }
  }, [isVisible, isLoading]);

  useEffect(() => () => end.current?.(), []);
};
