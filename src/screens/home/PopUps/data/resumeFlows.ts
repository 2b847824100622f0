import type { RouteName } from '@/kit/navigation/types';
import {
  setShowResumeExportPopUpValue,
  setShowResumeFileTaxValue,
  setShowResumeQTCPopUpValue,
  setShowResumeTaxReportValue,
} from '@/services/actions/bookkeeping';
import type { ResumeActionPopUpState } from '@/store/slices/resumeActionPopUp';

export type ResumeFlow = {
  /** Names the pop-up in the analytics. */
  screen: string;
  title: string;
  messageOf: (year: number) => string;
  /** Which of the store's flags asks for the pop-up, and what changes it. */
  flag: keyof ResumeActionPopUpState;
  setFlag: typeof setShowResumeExportPopUpValue;
  route: Extract<
    RouteName,
    'QtcFlow' | 'ExportData' | 'velmor.TaxReport.RequestTaxReport' | 'FileTaxReturn'
  >;
  /** The screen that sends people off to review, where the flow is no route that holds it. */
  gate?: RouteName;
  /** The clicks' names. */
  onContinue: { short_desc: string; nextScreen: string };
  onClose: string;
};

const messageOf = (year: number) => `You have completed reviewing ${year} expenses.`;

/** What may send people off to review their expenses first. */
export const resumeFlows = {
  quarterlyTax: {
    screen: 'ResumeQuarterlyTax',
    title: 'Resume Quarterly Tax',
    messageOf,
    flag: 'showResumeQTCPopUp',
    setFlag: setShowResumeQTCPopUpValue,
    route: 'QtcFlow',
    onContinue: { short_desc: 'ResumeQuarterlyTaxOnClick', nextScreen: 'QuarterlyTax' },
    onClose: 'ResumeQuarterlyTaxCalculationOnClose',
  },
  exportData: {
    screen: 'ResumeExportData',
    title: 'Resume Export Data',
    messageOf,
    flag: 'showResumeExportPopUp',
    setFlag: setShowResumeExportPopUpValue,
    route: 'ExportData',
    onContinue: { short_desc: 'ResumeExportDataOnClick', nextScreen: 'ExportData' },
    onClose: 'ResumeExportDataOnClose',
  },
  taxReport: {
    screen: 'ResumeTaxReport',
    title: 'Resume Tax Report',
    messageOf,
    flag: 'showResumeTaxReportPopUp',
    setFlag: setShowResumeTaxReportValue,
    route: 'velmor.TaxReport.RequestTaxReport',
    gate: 'TaxReportReviewExpenses',
    onContinue: {
      short_desc: 'ResumeTaxReportOnClick',
      nextScreen: 'velmor.TaxReport.RequestTaxReport',
    },
    onClose: 'ResumeTaxReportOnClose',
  },
  fileTax: {
    screen: 'ResumeFileTax',
    title: 'Resume File Tax Return',
    messageOf: () => 'You have completed reviewing expenses.',
    flag: 'showResumeFileTaxPopUp',
    setFlag: setShowResumeFileTaxValue,
    route: 'FileTaxReturn',
    onContinue: { short_desc: 'ResumeFileTaxOnClick', nextScreen: 'FileTaxReturn' },
    onClose: 'ResumeFileTaxReturnOnClose',
  },
} satisfies Record<string, ResumeFlow>;
