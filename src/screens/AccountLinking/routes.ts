/*
 * Gathers the account-linking routes into one list: three screens of its own, then the lists for
 * link errors, interventions and drop-off. The three screens here reuse their route name as
 * screenView, so renaming a route changes that value as well.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

import { routes as dropOffRoutes } from './DropOff/routes';
import { routes as interventionRoutes } from './Interventions/routes';
import { routes as linkErrorRoutes } from './LinkError/routes';

const { SelectAccount, SelectCardUseType, LinkMoreAccounts } = APP_ROUTE_NAMES.Levels;

export const routes: RouteRegistration[] = [
  {
    name: SelectAccount,
    load: () => import('./SelectAccount/SelectAccount'),
    screenView: SelectAccount,
  },
  {
    name: SelectCardUseType,
    load: () => import('./CardUseType/SelectCardUseType'),
    screenView: SelectCardUseType,
  },
  {
    name: LinkMoreAccounts,
    load: () => import('./LinkMoreAccounts/LinkMoreAccounts'),
    screenView: LinkMoreAccounts,
  },
  ...linkErrorRoutes,
  ...interventionRoutes,
  ...dropOffRoutes,
];
