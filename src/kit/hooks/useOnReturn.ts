import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';

/** Runs each time the screen comes to the front again. */
export const useOnReturn = (refresh: () => unknown) => {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    if (isFocused && wasAway.current) refreshNow();
    wasAway.current = !isFocused;
  }, [isFocused]);
};
