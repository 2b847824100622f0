import { TAB_BAR_ROUTE_NAMES } from '../routeNames';

type HomeNavigation = {
  reset(state: {
    index: number;
    routes: { name: typeof TABS_ROUTE; state: { routes: { name: string }[] } }[];
  }): void;
  navigate(name: typeof TABS_ROUTE, params: { screen: typeof TAB_BAR_ROUTE_NAMES.home }): void;
};

const TABS_ROUTE = 'tabBarScreens';

/** Ends a flow at the Home tab; after a reset there is nothing to go back to. */
export const goBackToHome = (navigation: HomeNavigation, reset = true) => {
  const home = TAB_BAR_ROUTE_NAMES.home;
  if (reset)
    navigation.reset({
      index: 0,
      routes: [{ name: TABS_ROUTE, state: { routes: [{ name: home }] } }],
    });
  else navigation.navigate(TABS_ROUTE, { screen: home });
};
