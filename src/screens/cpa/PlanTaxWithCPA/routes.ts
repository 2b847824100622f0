/*
 * Declares one screen with optional parameters and defers its component until `load` runs.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  PlanTaxWithCPA: route<
    { /** By default true. */ goBackToHomeScreen?: boolean; showSaveForLater?: boolean } | undefined
  >({ screenView: 'PlanTaxWithCPA' }),
};

export const load = () => import('./screens');
