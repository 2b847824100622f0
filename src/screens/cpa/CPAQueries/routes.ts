/*
 * Describes the query flow as one route, and leaves its screens to a dynamic import.
 */
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { CpaQueriesScreens } from './flow';

export const routes = {
  CPAQueries: route<FlowParams<CpaQueriesScreens>>({
    screenView: 'CPAQueries',
    holdsScreens: true,
  }),
};

export const load = () => import('./screens');
