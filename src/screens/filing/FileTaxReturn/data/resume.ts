/*
 * Turns the pending status and its part into a single move: open a step, run the checks from some
 * point on, or go back. Where the part decides, it separates what people have to do from what they
 * wait for. Anything without a case goes back too, and is reported first if its ids are not known.
 */
import { captureSentryException } from '@/services/analytics/sinks';
import type { StepParams } from '../flow';
import type { FilingChecks } from './checks';
import type { FilingHistory } from './history';
import { FILE_TAX_SUB_STATUS as PART, FILE_TAX_STATUS as STEP } from './vocabulary';

type Way = { history: FilingHistory; checks: FilingChecks; goBack: () => void };

const isIn = (table: Record<string, number>, id: number) => Object.values(table).includes(id);

/** Leads from the status to the pending step; where the accountants have their turn, back. */
export const resumeFileTaxReturn = (
  { history, checks, goBack }: Way,
  { pendingStatus = null, pendingSubStatus = null }: StepParams,
) => {
  switch (pendingStatus) {
    case STEP.FIND_DEDUCTIONS:
      // Any other part, null included, means that linking is over, so the checks decide what comes
      // next.
      if (pendingSubStatus === PART.LINK_ALL_ACCOUNTS) history.open(['FileTaxReturnLinkAccount']);
      else checks.gotoPostLinkAccount();
      return;
    case STEP.COMPLETE_TAX_PROFILE:
      // Enters the checks at their end, past expenses and categories.
      checks.gotoMissingInformation();
      return;
    case STEP.REVIEW_TAX_PROFILE:
      history.open(['FileTaxReviewTaxProfile']);
      return;
    case STEP.SELECT_DEDUCTION_METHOD:
      history.open(['FileTaxChoosePersonalDeduction']);
      return;
    case STEP.DOCUMENT_UPLOAD:
      // There is something to do only while the upload itself is pending.
      if (pendingSubStatus === PART.UPLOAD_DOCUMENTS) history.open(['FileTaxDocumentIntro']);
      else goBack();
      return;
    case STEP.REVIEW_E_SIGN:
      history.open(['FileTaxReturnSummary']);
      return;
    case STEP.CPA_FILES_TAX_RETURN:
      if (pendingSubStatus === PART.PAYMENT_DETAILS_SUBMITTED) history.open(['FileTaxPayment']);
      else goBack();
      return;
    // Null arrives here as well, and so does a known step that has no case above; neither is
    // reported if its part is known or null.
    default:
      reportUnknown(pendingStatus, pendingSubStatus);
      goBack();
  }
};

const reportUnknown = (pendingStatus: number | null, pendingSubStatus: number | null) => {
  // With a null status the part is not looked at. Otherwise both ids must be in their tables,
  // though the part may be null.
  const isKnown =
    pendingStatus === null ||
    (isIn(STEP, pendingStatus) && (pendingSubStatus === null || isIn(PART, pendingSubStatus)));
  if (isKnown) return;
  const error = {
    message: 'Not supported file tax status',
    name: 'FileTaxProgressStatus',
    stack: '',
  };
  captureSentryException(error, 'FileTaxProgressStatus_ResumeFileTaxReturn_Error', {
    pendingStatus,
    pendingSubStatus,
  });
};
