/*
 * Declares the routes of the summary and of the standard deduction's details. Their components
 * come through a dynamic import, so reading the routes does not load them.
 */
import { route } from '@/kit/navigation/route';
import type { FlowParams } from '@/kit/navigation/types';
import type { DeductionSummaryScreens } from './flow';

export const routes = {
  /** A month, 0 to 11, opens the summary of that month. */
  DeductionSummary: route<FlowParams<DeductionSummaryScreens> | { year?: number; month?: number }>({
    holdsScreens: true,
  }),
  StandardDeductionDetails: route({ screenView: 'StandardDeductionDetails' }),
};

export const load = () => import('./screens');
