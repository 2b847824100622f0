import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { TabBarRouteName } from '@/constants/events';

type Tabs = Record<TabBarRouteName, object | undefined>;

export const routes = {
  tabBarScreens: route<FlowParams<Tabs>>({
    screenView: 'HomeScreens',
    holdsScreens: true,
    options: { animation: 'slide_from_left' },
  }),
};

export const load = () => import('./screens');
