import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/**
 * For answers that come late: what they change on the screen, they change while the screen that
 * asked is in front, its own sheets included. Who is elsewhere stays there, may be told by a notice,
 * and finds the change on coming back.
 */
export const useWhenInFront = () => {
  const navigation = useContext(NavigationContext);
  return useCallback(
    (change: () => unknown, tellElsewhere?: () => void) => {
      if (!navigation || navigation.isFocused()) return change();
      const stop = navigation.addListener('focus', () => {
        stop();
        change();
      });
      return tellElsewhere?.();
    },
    [navigation],
  );
};

/**
 * For what was only looked up in order to go on, such as an address to open: who has gone elsewhere
 * meanwhile no longer wants it, and may press again.
 */
export const useIfInFront = () => {
  const navigation = useContext(NavigationContext);
  return useCallback(
    <Result>(goOn: () => Result) => (!navigation || navigation.isFocused() ? goOn() : undefined),
    [navigation],
  );
};
