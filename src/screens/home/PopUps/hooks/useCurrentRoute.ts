import { useCallback, useSyncExternalStore } from 'react';
import type { PopUpSurroundings } from '../popUp';

type Navigation = PopUpSurroundings['navigation'];

const useNameOf = (navigation: Navigation, find: () => string | undefined) => {
  const nameNow = () => (navigation.isReady() ? find() : undefined);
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

/** The name of the screen on show, however deep inside a tab or flow it stands. */
export const useCurrentRoute = (navigation: Navigation) =>
  useNameOf(navigation, () => navigation.getCurrentRoute()?.name);

/** The name of the flow that the screen on show belongs to, or its own. */
export const useCurrentFlow = (navigation: Navigation) =>
  useNameOf(navigation, () => navigation.getRootState()?.routes.at(-1)?.name);
