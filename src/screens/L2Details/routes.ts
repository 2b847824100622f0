/*
 * Declares the route of a flow that holds screens, opened with either flow parameters or a flow
 * end, and loads it on demand.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { L2FlowEnd, L2Screens } from './flow';

export const routes = {
  L2FlowPreviousUsers: route<FlowParams<L2Screens> | L2FlowEnd>({
    holdsScreens: true,
    options: commonNavigationScreenOptions,
  }),
};

export const load = () => import('./screens');
