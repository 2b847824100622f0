/*
 * Declares the routes apart from their screens, which `load` imports on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  Welcome: route<{ prevScreen?: string } | undefined>(),
  HowItWorks: route({ screenView: 'HowItWorks' }),
};

export const load = () => import('./screens');
