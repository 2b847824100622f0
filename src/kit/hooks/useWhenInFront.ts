import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { notify } from '@/services/notices';

/**
 * For answers that come late: what they change on the screen, they change while the screen that
 * asked is in front, its own sheets included. Who is elsewhere stays there, is told by a notice if
 * there is one, and finds the change on coming back.
 */
export const useWhenInFront = () => {
  const navigation = useContext(NavigationContext);
  return useCallback(
    (change: () => void, noticeElsewhere?: string) => {
      if (!navigation || navigation.isFocused()) return change();
      const stop = navigation.addListener('focus', () => {
        stop();
        change();
      });
      if (noticeElsewhere) notify({ message: noticeElsewhere });
    },
    [navigation],
  );
};
