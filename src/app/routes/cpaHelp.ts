/*
 * Describes the routes for scheduling calls and preparing tax reports as plain data.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * The two `FileTaxScheduleCall` entries take the shared options and no `screenView`; the rest do
 * the reverse and repeat their name as `screenView`. A dot is part of the route's name and does
 * not nest it under another route, so callers need the full string.
 */
export const cpaHelpRoutes: RouteRegistration[] = [
  { name: 'FileTaxScheduleCallIntro', options: commonNavigationScreenOptions },
  { name: 'FileTaxScheduleCallForm', options: commonNavigationScreenOptions },
  { name: 'velmor.TaxReport.GetYourTaxReport', screenView: 'velmor.TaxReport.GetYourTaxReport' },
  { name: 'TaxReportReviewExpenses', screenView: 'TaxReportReviewExpenses' },
  { name: 'velmor.TaxReport.RequestTaxReport', screenView: 'velmor.TaxReport.RequestTaxReport' },
  { name: 'velmor.TaxReport.RequestSentToCpa', screenView: 'velmor.TaxReport.RequestSentToCpa' },
  { name: 'ExpenseClassificationFeedback', screenView: 'ExpenseClassificationFeedback' },
  { name: 'ScheduleCallIntro', screenView: 'ScheduleCallIntro' },
  { name: 'PlanTaxWithCPA', screenView: 'PlanTaxWithCPA' },
  { name: 'SendExpenseClassificationReport', screenView: 'SendExpenseClassificationReport' },
  { name: 'CpaReport.CpaReportIntroduction', screenView: 'CpaReport.CpaReportIntroduction' },
  { name: 'CpaReport.CpaReportCounter', screenView: 'CpaReport.CpaReportCounter' },
];
