import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { EXIT_ANIMATION_TIME_MS } from '@/constants/classification';

const LAST_ROWS_LEAVE_MS = EXIT_ANIMATION_TIME_MS + 500;
const FADE_MS = 300;

/** Once a list has nothing left, its last rows slide out and it fades, before it counts as done. */
export const useWellDone = (isEmpty: boolean) => {
  const [hasFaded, setHasFaded] = useState(false);
  const listOpacity = useSharedValue(1);
  useEffect(() => {
    if (!isEmpty) return;
    let timer = setTimeout(() => {
      listOpacity.value = withTiming(0, { duration: FADE_MS });
      timer = setTimeout(setHasFaded, FADE_MS, true);
    }, LAST_ROWS_LEAVE_MS);
    return () => {
      clearTimeout(timer);
      listOpacity.value = 1;
      setHasFaded(false);
    };
  }, [isEmpty, listOpacity]);
  return { isAllDone: hasFaded, listOpacity };
};
