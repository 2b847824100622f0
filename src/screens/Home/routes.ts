/*
 * Registers the tab bar screens as one route, whose module loads on demand.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  {
    name: 'tabBarScreens',
    load: () => import('./TabBarScreenStack'),
    screenView: 'HomeScreens',
    options: { animation: 'slide_from_left' },
  },
];
