/*
 * Registers the export as a single route that holds its own screens, with params typed by those
 * inner screens. Its code loads on demand.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { ExportDataScreens } from './flow';

export const routes = {
  ExportData: route<FlowParams<ExportDataScreens>>({
    holdsScreens: true,
    options: commonNavigationScreenOptions,
  }),
};

export const load = () => import('./screens');
