/*
 * Declares the error route, whose screen module is imported when `load` runs.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const appShellRoutes: RouteRegistration[] = [
  { name: 'ErrorScreen', load: () => import('../shell/ErrorScreen'), screenView: 'ErrorScreen' },
];
