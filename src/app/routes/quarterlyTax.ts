/*
 * Describes the quarterly tax routes as plain data.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * `QtcFlow` and `SwitchYearScreen` are names the deep link tests expect, so renaming either
 * affects links as well.
 */
export const quarterlyTaxRoutes: RouteRegistration[] = [
  { name: 'QTCReengagementRedirect', screenView: 'QTCReengagementRedirect' },
  { name: 'QtcFlow', options: commonNavigationScreenOptions },
  { name: 'QTCReengagement' },
  { name: 'SwitchYearScreen' },
  {
    name: 'TaxPaymentLinks',
    screenView: 'TaxPaymentLinks',
    options: commonNavigationScreenOptions,
  },
  { name: 'SetAsideResultOngoing', screenView: 'SetAsideResultOngoing' },
];
