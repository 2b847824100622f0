import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

/** The screen tells by itself which error was shown. */
export const routes: RouteRegistration[] = [
  {
    name: APP_ROUTE_NAMES.PlaidDropOffV2.PlaidDropOffErrorScreen,
    load: () => import('./PlaidDropOffErrorScreen'),
  },
];
