/*
 * Declares the short estimate as one route with screens of its own, whose components are imported
 * only when load is called.
 */
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { QTCReengagementScreens } from './flow';

export const routes = {
  QTCReengagement: route<FlowParams<QTCReengagementScreens>>({ holdsScreens: true }),
};

export const load = () => import('./screens');
