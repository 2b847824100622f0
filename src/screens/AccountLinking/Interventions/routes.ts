/*
 * Registers the two intervention screens, each imported only when its load function runs;
 * screenView carries a text of its own instead of the route name.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { OauthDropIntervention, ExpiredAccountIntervention } = APP_ROUTE_NAMES.Levels;

export const routes: RouteRegistration[] = [
  {
    name: OauthDropIntervention,
    load: () => import('./OauthDropIntervention'),
    screenView: 'OAuthPlaidIntervention',
  },
  {
    name: ExpiredAccountIntervention,
    load: () => import('./ExpiredAccountIntervention'),
    screenView: 'ExpiredAccountsList',
  },
];
