/*
 * Registers the Finicity screen, imported when its load function is called.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  { name: 'PreFinicity', load: () => import('./PreFinicity'), screenView: 'PreFinicity' },
];
