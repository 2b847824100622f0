/*
 * Declares the one route that holds the CPA centre and loads its screens on demand.
 */
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { CpaCenterScreens } from './flow';

export const routes = {
  CPACenter: route<FlowParams<CpaCenterScreens>>({ holdsScreens: true }),
};

export const load = () => import('./screens');
