/*
 * Gives each declared route its component. The route table is imported as a type, so the names are
 * checked against it without a circular import at run time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { QTCReengagementRedirect } from './flow/QTCReengagementRedirect';
import { QtcFlowStack } from './flow/QtcFlowStack';
import { SwitchYearScreen } from './links/SwitchYearScreen';
import { TaxPaymentLinks } from './links/TaxPaymentLinks';
import type { routes } from './routes';
import { SetAsideResult } from './setAside/SetAsideResult';

export const screens: ScreensOf<typeof routes> = {
  QtcFlow: QtcFlowStack,
  QTCReengagementRedirect,
  SetAsideResultOngoing: SetAsideResult,
  SwitchYearScreen,
  TaxPaymentLinks,
};
