/*
 * Declares the route of the CPA center and imports its screens on demand.
 */
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { CpaCenterScreens } from './flow';

export const routes = {
  CPACenter: route<FlowParams<CpaCenterScreens>>({ holdsScreens: true }),
};

export const load = () => import('./screens');
