import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { exitApp, onHardwareBack } from '@/platform/hardwareBack';

type Handler = () => unknown;

const handlersOfScreens = new Map<string, (() => boolean)[]>();

/** Goes back as the screen of this route does it; false if it does nothing of its own. */
export const pressBackOn = (routeKey: string): boolean =>
  handlersOfScreens.get(routeKey)?.at(-1)?.() ?? false;

const addHandler = (routeKey: string, handler: () => boolean) => {
  handlersOfScreens.set(routeKey, [...(handlersOfScreens.get(routeKey) ?? []), handler]);
  return () => {
    const rest = handlersOfScreens.get(routeKey)?.filter((other) => other !== handler) ?? [];
    if (rest.length > 0) handlersOfScreens.set(routeKey, rest);
    else handlersOfScreens.delete(routeKey);
  };
};

/**
 * Takes over the hardware back button while the screen has the focus. The handler may return false
 * to let the navigator go back; without a handler the press does nothing.
 */
export const useBackHandler = (handler?: Handler, exits = false) => {
  const navigation = useContext(NavigationContext);
  const routeKey = useContext(NavigationRouteContext)?.key;
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    const press = () => {
      if (!exits) return latest.current?.() !== false;
      exitApp();
      return true;
    };
    const forget = routeKey ? addHandler(routeKey, press) : undefined;
    const stop = onHardwareBack(() => (navigation && !navigation.isFocused() ? false : press()));
    return () => {
      forget?.();
      stop();
    };
  }, [navigation, routeKey, exits]);
};
