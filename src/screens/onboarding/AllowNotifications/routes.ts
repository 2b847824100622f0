/*
 * Declares the AllowNotifications route, whose params may be missing altogether, and loads its
 * screens on demand.
 */
import { route } from '@/kit/navigation/route';
import type { Opener } from '@/services/actions/levelsNavigation';

export const routes = {
  AllowNotifications: route<{ prevScreen?: Opener; isPlaidFlow2?: boolean } | undefined>({
    screenView: 'AllowNotifications',
  }),
};

export const load = () => import('./screens');
