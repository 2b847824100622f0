/*
 * Holds the wording of the expense review for each flow that asks for it, and the prompt shown to
 * someone who wants to skip it. A flow name picks its entry in the table. That entry brings the
 * titles, built from a year, and the action creator that offers the way back into the flow. The
 * prompt depends on the flow and on the percentage of expenses already accepted.
 */
import {
  setShowResumeExportPopUpValue,
  setShowResumeFileTaxValue,
  setShowResumeQTCPopUpValue,
  setShowResumeTaxReportValue,
} from '@/services/actions/bookkeeping';

/** The flows that want the year's expenses reviewed first. */
export type ReviewFlow = 'QtcFlow' | 'ExportData' | 'TaxReport' | 'FileTaxReturn';

type FlowTexts = {
  title: (year: number) => string;
  subTitle: (year: number) => string;
  /** What can be resumed afterwards. */
  resumes?: string;
  skipButtonTitle?: string;
  /** Lets the home screen offer the way back into the flow. */
  setShowResumePopUpValue: typeof setShowResumeExportPopUpValue;
};

const finishFirst = (year: number) => `First, finish reviewing your ${year} expenses`;
const requiredFor = (year: number) => `Expenses that require review for ${year}`;
const toReview = () => 'Expenses to review';

/**
 * The Record type makes the compiler demand an entry here as soon as a flow is added to
 * ReviewFlow.
 */
export const flowTexts: Record<ReviewFlow, FlowTexts> = {
  QtcFlow: {
    title: (year) => `Review your ${year} expenses`,
    subTitle: toReview,
    resumes: 'Quarterly taxes',
    setShowResumePopUpValue: setShowResumeQTCPopUpValue,
  },
  ExportData: {
    title: finishFirst,
    subTitle: requiredFor,
    skipButtonTitle: 'Skip',
    setShowResumePopUpValue: setShowResumeExportPopUpValue,
  },
  TaxReport: {
    title: finishFirst,
    subTitle: requiredFor,
    resumes: 'Tax report',
    setShowResumePopUpValue: setShowResumeTaxReportValue,
  },
  FileTaxReturn: {
    title: () => 'Review pending expenses to complete tax filing',
    subTitle: toReview,
    skipButtonTitle: 'I’ve already claimed all my deductions',
    setShowResumePopUpValue: setShowResumeFileTaxValue,
  },
};

type PromptData = { title?: string; subTitle?: string; canSkip: boolean };

const FEW_PCT = 30;

/** What the export says to those who want to skip the review, by the share they have reviewed. */
export const getPromptData = (flow: ReviewFlow, userAcceptedExpensesPct: number): PromptData => {
  if (flow !== 'ExportData') return { canSkip: false };
  // An empty year gives 0 / 0. Without this line NaN would fail both comparisons below and end in
  // the text about expenses not all reviewed.
  if (Number.isNaN(userAcceptedExpensesPct)) return { canSkip: true };
  if (userAcceptedExpensesPct === 0)
    return {
      title: 'You have not reviewed any expenses',
      subTitle: 'To export data, you must review your expenses.',
      canSkip: false,
    };
  // The limit itself no longer counts as few: 29.9 gives the "very few" title and "more", while 30
  // gives "all".
  const isFew = userAcceptedExpensesPct < FEW_PCT;
  return {
    title: isFew
      ? 'You have reviewed very few expenses'
      : 'You have not reviewed all your expenses',
    subTitle: `To get the most detailed tax summary, we recommend you review ${isFew ? 'more' : 'all'} expenses.`,
    canSkip: true,
  };
};
