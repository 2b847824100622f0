import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Runs each time the screen comes to the front again. */
export const useOnReturn = (refresh: () => unknown) => {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const latest = useRef(refresh);
  latest.current = refresh;
  useEffect(() => {
    if (isFocused && wasAway.current) latest.current();
    wasAway.current = !isFocused;
  }, [isFocused]);
};
