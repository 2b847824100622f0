import { useRef } from 'react';
import { steadyNow } from '@/constants/helpers/timing';

/** Of presses in quick succession only the first counts. */
export const useFirstPress = (onPress: () => void, quietMilliseconds = 1000) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = steadyNow();
    const isFirst = now - lastPress.current >= quietMilliseconds;
    lastPress.current = now;
    if (isFirst) onPress();
  };
};
