/*
 * Registers the flow as one route that holds further screens, with their code loaded on demand.
 */
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { QTCReengagementScreens } from './flow';

export const routes = {
  QTCReengagement: route<FlowParams<QTCReengagementScreens>>({ holdsScreens: true }),
};

export const load = () => import('./screens');
