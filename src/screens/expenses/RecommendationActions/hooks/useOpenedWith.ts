import { useEffect, useState } from 'react';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';

/**
 * What a screen is about, as found when it opened: the next list of recommendations may lack it.
 * Without anything the screen leaves at once.
 */
export const useOpenedWith = <Found>(find: () => Found | undefined): Found | undefined => {
  const navigation = useAppNavigation();
  const [found] = useState(find);
  const isLost = found === undefined;
  useEffect(() => {
    if (isLost) goBack(navigation);
  }, [isLost, navigation]);
  return found;
};
