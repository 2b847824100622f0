/*
 * Declares the parameters and screenView of one route; its screens load on demand.
 */
import { route } from '@/common/navigation/route';

export const routes = {
  AllowNotifications: route<{ prevScreen?: string; isPlaidFlow2?: boolean } | undefined>({
    screenView: 'AllowNotifications',
  }),
};

export const load = () => import('./screens');
