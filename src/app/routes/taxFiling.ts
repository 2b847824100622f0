/*
 * Registers the single tax filing route, FileTaxReturn, with the shared navigation options.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

export const taxFilingRoutes: RouteRegistration[] = [
  { name: 'FileTaxReturn', options: commonNavigationScreenOptions },
];
