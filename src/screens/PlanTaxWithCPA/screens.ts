/*
 * Maps the PlanTaxWithCPA route to its component, typed by the routes.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { PlanTaxWithCPA } from './PlanTaxWithCPA';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { PlanTaxWithCPA };
