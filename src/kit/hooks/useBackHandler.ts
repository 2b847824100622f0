import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { exitApp, onHardwareBack } from '@/platform/hardwareBack';

type Handler = () => unknown;

/**
 * Takes over the hardware back button while the screen has the focus. The handler may return false
 * to let the navigator go back; without a handler the press does nothing.
 */
export const useBackHandler = (handler?: Handler, exits = false) => {
  const navigation = useContext(NavigationContext);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(
    () =>
      onHardwareBack(() => {
        if (navigation && !navigation.isFocused()) return false;
        if (exits) {
          exitApp();
          return true;
        }
        return latest.current?.() !== false;
      }),
    [navigation, exits],
  );
};
