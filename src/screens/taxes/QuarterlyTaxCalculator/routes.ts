/*
 * Declares the calculator's routes with their params and options, apart from the components that
 * draw them.
 */
import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { QtcScreens } from './flow/flow';

export const routes = {
  QtcFlow: route<FlowParams<QtcScreens>>({ holdsScreens: true, options }),
  QTCReengagementRedirect: route({ screenView: 'QTCReengagementRedirect' }),
  SetAsideResultOngoing: route({ screenView: 'SetAsideResultOngoing' }),
  SwitchYearScreen: route<{ switchToYear?: number; nextScreenDeepLink?: string } | undefined>(),
  TaxPaymentLinks: route({ screenView: 'TaxPaymentLinks', options }),
};

/**
 * The dynamic import puts off loading the screen modules until load is called, so reading the
 * route table does not pull them in.
 */
export const load = () => import('./screens');
