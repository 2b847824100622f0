/*
 * Declares the flow's route, which takes either a nested screen with its parameters or a
 * description of how the flow ends.
 */
import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { L2FlowEnd, L2Screens } from './flow';

export const routes = {
  L2FlowPreviousUsers: route<FlowParams<L2Screens> | L2FlowEnd>({
    holdsScreens: true,
    options: commonNavigationScreenOptions,
  }),
};

export const load = () => import('./screens');
