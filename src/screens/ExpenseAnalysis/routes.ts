/*
 * Lists the registrations for the analysis steps and the notification redirect. Each load is a
 * function around a dynamic import, so listing the routes doesn't yet import their screens.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { AnalyzingExpenses, ClassificationComplete } = APP_ROUTE_NAMES.Levels;

/** The way from linked accounts to the first classified expenses. */
export const routes: RouteRegistration[] = [
  { name: AnalyzingExpenses, load: () => import('./AnalyzingExpenses') },
  { name: ClassificationComplete, load: () => import('./ClassificationComplete') },
  { name: 'RtoNotificationRedirect', load: () => import('./RtoNotificationRedirect') },
];
