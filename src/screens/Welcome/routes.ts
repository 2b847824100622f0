/*
 * Declares the welcome routes and loads their screens on demand.
 */
import { route } from '@/common/navigation/route';

export const routes = {
  Welcome: route<{ prevScreen?: string } | undefined>(),
  HowItWorks: route({ screenView: 'HowItWorks' }),
};

export const load = () => import('./screens');
