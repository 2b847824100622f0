/*
 * Declares the export as a single route that holds screens of its own; the stack behind it is
 * loaded through `load`.
 */
import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { ExportDataScreens } from './flow';

export const routes = {
  ExportData: route<FlowParams<ExportDataScreens>>({
    holdsScreens: true,
    options: commonNavigationScreenOptions,
  }),
};

export const load = () => import('./screens');
