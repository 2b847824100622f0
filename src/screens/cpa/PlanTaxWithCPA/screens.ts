/*
 * Supplies the component for the single route declared beside it.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { PlanTaxWithCPA } from './PlanTaxWithCPA';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { PlanTaxWithCPA };
