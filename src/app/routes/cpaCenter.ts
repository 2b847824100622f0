/*
 * Lists two CPA routes as data; `CPACenter` has no `screenView`.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const cpaCenterRoutes: RouteRegistration[] = [
  { name: 'CPAQueries', screenView: 'CPAQueries' },
  { name: 'CPACenter' },
];
