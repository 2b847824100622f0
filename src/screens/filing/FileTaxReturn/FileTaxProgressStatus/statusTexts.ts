/*
 * Turns the status codes of a filing into the titles, texts and icons shown for them. The button
 * title looks first at the two cases that need both step and part, then at a table that goes by
 * the step alone.
 */
import { TAX_EXTENSION_STATUS } from '@/constants/taxProfileVocabulary';
import type { IconType } from '@/kit/Icon';
import { FILE_TAX_SUB_STATUS as PART, FILE_TAX_STATUS as STEP } from '../data/vocabulary';
import type { FileTaxReturnValue } from '../FileTaxReturnContext';

type Id = number | null;

/**
 * Partial, so that the compiler makes the lookup deal with a step that has no title here.
 */
const TITLES: Partial<Record<number, string>> = {
  [STEP.FIND_DEDUCTIONS]: 'Resume filing',
  [STEP.COMPLETE_TAX_PROFILE]: 'Complete profile',
  [STEP.REVIEW_TAX_PROFILE]: 'Review profile',
  [STEP.SELECT_DEDUCTION_METHOD]: 'Resume filing',
  [STEP.REVIEW_E_SIGN]: 'Proceed to review & e-sign',
};

/**
 * Both codes must match: the upload step with another part is not a pending upload.
 */
export const isUploadPending = (pendingStatus: Id, pendingSubStatus: Id) =>
  pendingStatus === STEP.DOCUMENT_UPLOAD && pendingSubStatus === PART.UPLOAD_DOCUMENTS;

/** What comes next, if it is the person's turn. */
export const getPrimaryButtonTitle = (pendingStatus: Id, pendingSubStatus: Id): string => {
  if (isUploadPending(pendingStatus, pendingSubStatus)) return 'Upload documents';
  if (
    pendingStatus === STEP.CPA_FILES_TAX_RETURN &&
    pendingSubStatus === PART.PAYMENT_DETAILS_SUBMITTED
  )
    return 'Add payment details to e-file';
  // A null step is looked up under 0, and a key without an entry ends at 'Got it'.
  return TITLES[pendingStatus ?? 0] ?? 'Got it';
};

/** How the extension stands, if one was asked for. */
export const getExtensionInfo = (
  status: FileTaxReturnValue['extensionData']['status'] | undefined,
): { icon: IconType; text: string } | undefined => {
  if (!status) return undefined;
  if (status === TAX_EXTENSION_STATUS.FILED)
    return { icon: 'EXTENSION_FILED', text: 'CPA team filed your extension' };
  if (status === TAX_EXTENSION_STATUS.AWAITING_DETAILS)
    return {
      icon: 'EXTENSION_AWAITING',
      text: 'CPA team is awaiting details for extension filing',
    };
  // Whatever other status is set counts as a request that was sent.
  return { icon: 'EXTENSION_FILED', text: 'Extension request sent to CPA team' };
};
