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
    (change: () => void, tellElsewhere?: () => void) => {
      if (!navigation || navigation.isFocused()) return change();
      const stop = navigation.addListener('focus', () => {
        stop();
        change();
      });
      tellElsewhere?.();
    },
    [navigation],
  );
};
