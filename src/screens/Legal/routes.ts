import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { PrivacyPolicy, TOS } = APP_ROUTE_NAMES.Levels;

export const routes: RouteRegistration[] = [
  { name: PrivacyPolicy, load: () => import('./PrivacyPolicy') },
  { name: TOS, load: () => import('./TermsOfService') },
];
