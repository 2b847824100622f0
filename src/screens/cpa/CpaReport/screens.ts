/*
 * Pairs each route name with its component, under a type derived from the routes table itself.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { CpaReportCounter } from './CpaReportCounter';
import { CpaReportIntroduction } from './CpaReportIntroduction';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  'CpaReport.CpaReportIntroduction': CpaReportIntroduction,
  'CpaReport.CpaReportCounter': CpaReportCounter,
};
