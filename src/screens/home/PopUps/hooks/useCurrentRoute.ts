import { useCallback, useSyncExternalStore } from 'react';
import type { PopUpSurroundings } from '../popUp';

type Navigation = PopUpSurroundings['navigation'];

const useFromState = <Found extends string | boolean>(
  navigation: Navigation,
  find: () => Found | undefined,
) => {
  const findNow = () => (navigation.isReady() ? find() : undefined);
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
  return useSyncExternalStore(subscribe, findNow, findNow);
};

/** The name of the screen on show, however deep inside a tab or flow it stands. */
export const useCurrentRoute = (navigation: Navigation) =>
  useFromState(navigation, () => navigation.getCurrentRoute()?.name);

/** Whether one of these flows is open, be it under other screens. */
export const useIsFlowOpen = (navigation: Navigation, names: readonly string[]) =>
  useFromState(navigation, () =>
    navigation.getRootState()?.routes.some(({ name }) => names.includes(name)),
  ) ?? false;
