import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

export const routes: RouteRegistration[] = [
  { name: APP_ROUTE_NAMES.Levels.Welcome, load: () => import('./WelcomeFC') },
  { name: 'HowItWorks', load: () => import('./HowItWorks'), screenView: 'HowItWorks' },
];
