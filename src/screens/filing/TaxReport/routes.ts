/*
 * Lists the routes of the tax report flow, and leaves their components to a dynamic import in
 * `load`, so the table can be read without them.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  'velmor.TaxReport.GetYourTaxReport': route({ screenView: 'velmor.TaxReport.GetYourTaxReport' }),
  TaxReportReviewExpenses: route({ screenView: 'TaxReportReviewExpenses' }),
  'velmor.TaxReport.RequestTaxReport': route({ screenView: 'velmor.TaxReport.RequestTaxReport' }),
  'velmor.TaxReport.RequestSentToCpa': route({ screenView: 'velmor.TaxReport.RequestSentToCpa' }),
};

export const load = () => import('./screens');
