/*
 * Binds the route names of the tax report flow to their components. `routes` is imported as a
 * type, so names are checked at compile time with no runtime import back.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { GetYourTaxReport } from './GetYourTaxReport';
import { RequestSentToCpa } from './RequestSentToCpa';
import { RequestTaxReport } from './RequestTaxReport';
import type { routes } from './routes';
import { TaxReportReviewExpenses } from './TaxReportReviewExpenses';

export const screens: ScreensOf<typeof routes> = {
  'velmor.TaxReport.GetYourTaxReport': GetYourTaxReport,
  TaxReportReviewExpenses,
  'velmor.TaxReport.RequestTaxReport': RequestTaxReport,
  'velmor.TaxReport.RequestSentToCpa': RequestSentToCpa,
};
