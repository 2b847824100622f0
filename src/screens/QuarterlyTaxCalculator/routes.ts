/*
 * Describes the calculator's routes, with their parameters and options, and leaves the screens
 * themselves to a separate module.
 */
import { commonNavigationScreenOptions as options } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { FlowParams } from '@/common/navigation/types';
import type { QtcScreens } from './flow/flow';

export const routes = {
  QtcFlow: route<FlowParams<QtcScreens>>({ holdsScreens: true, options }),
  QTCReengagementRedirect: route({ screenView: 'QTCReengagementRedirect' }),
  SetAsideResultOngoing: route({ screenView: 'SetAsideResultOngoing' }),
  SwitchYearScreen: route<{ switchToYear?: number; nextScreenDeepLink?: string } | undefined>(),
  TaxPaymentLinks: route({ screenView: 'TaxPaymentLinks', options }),
};

/**
 * A dynamic import leaves the screen modules unloaded by this one until load is called, so reading
 * the route table stays cheap.
 */
export const load = () => import('./screens');
