/*
 * Registers the one route of this area and leaves its screens unloaded until `load` is called.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';

export const routes = {
  AccountDetails: route({ screenView: 'AccountDetails', options: commonNavigationScreenOptions }),
};

export const load = () => import('./screens');
