/*
 * Binds each route name to its component. `routes` is imported only as a type, to check the keys.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DeductionSummaryStack } from './DeductionSummaryStack';
import { StandardDeductionDetails } from './Personal/StandardDeductionDetails';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  DeductionSummary: DeductionSummaryStack,
  StandardDeductionDetails,
};
