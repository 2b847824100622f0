import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';

/** Leaves the export for the tab from which people open it. */
export const useGoToMoreTab = () => {
  const navigation = useAppNavigation();
  return () => goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.more });
};
