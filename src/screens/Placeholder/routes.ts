/*
 * Registers the placeholder screen, whose module is imported when load is called.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  { name: 'ComingSoon', load: () => import('./ComingSoon'), screenView: 'ComingSoon' },
];
