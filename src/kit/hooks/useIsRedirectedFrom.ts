import { useState } from 'react';
import { useAppNavigation } from '../navigation/useAppNavigation';

type Options = {
  screenName: string;
  /** Looks among the routes around the flow to which the screen belongs. */
  useParentNavigator?: boolean;
};

/** Whether the screen was opened with that route below it; later changes do not count. */
export const useIsRedirectedFrom = ({ screenName, useParentNavigator = false }: Options) => {
  const navigation = useAppNavigation();
  const [isRedirected] = useState(() => {
    const navigator = useParentNavigator ? navigation.getParent() : navigation;
    const routes: readonly { name: string }[] = navigator?.getState()?.routes ?? [];
    return routes.some(({ name }) => name === screenName);
  });
  return isRedirected;
};
