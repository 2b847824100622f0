/*
 * Tells whether the surrounding screen has focus, reading it from the navigation object as an
 * external store.
 */
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Unlike the navigation's own hook this one also works outside of any screen. */
export const useIsScreenFocused = (): boolean => {
  const navigation = useContext(NavigationContext);
  // A new function on each render would make useSyncExternalStore subscribe again each time.
  const subscribe = useCallback(
    (onChange: () => void) => {
      const removers = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => {
        for (const remove of removers) remove?.();
      };
    },
    [navigation],
  );
  // With no navigation to ask, the answer is true.
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isFocused, isFocused);
};
