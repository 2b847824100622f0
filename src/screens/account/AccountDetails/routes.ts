/*
 * Declares the AccountDetails route and imports its screen only when load is called.
 */
import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';

export const routes = {
  AccountDetails: route({ screenView: 'AccountDetails', options: commonNavigationScreenOptions }),
};

export const load = () => import('./screens');
