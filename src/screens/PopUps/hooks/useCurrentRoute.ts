import { useCallback, useSyncExternalStore } from 'react';
import type { PopUpSurroundings } from '../popUp';

/** The name of the screen on show, however deep inside a tab or flow it stands. */
export const useCurrentRoute = (navigation: PopUpSurroundings['navigation']) => {
  const nameNow = () => (navigation.isReady() ? navigation.getCurrentRoute()?.name : undefined);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [
        navigation.addListener('ready', listener),
        navigation.addListener('state', listener),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, nameNow, nameNow);
};
