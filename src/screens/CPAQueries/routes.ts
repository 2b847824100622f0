/*
 * Declares the flow's single entry route and defers its screens behind a dynamic import until load
 * is called.
 */
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { CpaQueriesScreens } from './flow';

export const routes = {
  CPAQueries: route<FlowParams<CpaQueriesScreens>>({
    screenView: 'CPAQueries',
    holdsScreens: true,
  }),
};

export const load = () => import('./screens');
