/*
 * Declares the route that holds the tabs, typed by the tab names, and loads its screen code on
 * demand.
 */
import type { TabBarRouteName } from '@/constants/routeNames';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';

type Tabs = Record<TabBarRouteName, object | undefined>;

export const routes = {
  tabBarScreens: route<FlowParams<Tabs>>({
    screenView: 'HomeScreens',
    holdsScreens: true,
    options: { animation: 'slide_from_left' },
  }),
};

export const load = () => import('./screens');
