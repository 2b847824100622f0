/*
 * Registers the link route; its container is imported when load is called.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

export const routes: RouteRegistration[] = [
  {
    name: APP_ROUTE_NAMES.Levels.PlaidLink,
    load: () => import('./PlaidLinkContainer'),
    screenView: 'PlaidLink',
  },
];
