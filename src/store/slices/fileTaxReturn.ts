/*
 * Keeps what the app remembers about the filing of a tax return: the index of the last filing
 * status, some flags and the extension. Actions without a payload set their flag to a fixed value
 * and none sets it back, so repeating one gives the same values. The index and the extension are
 * taken from the payload as they come.
 */
import type { TaxFilingStatusData } from '@/contract/records/taxFiling';
import {
  SET_DOC_UPLOAD_BUTTON_SEEN,
  SET_LAST_TAX_FILING_STATUS,
  SET_RECEIVED_DEADLINE_REMINDER,
  SET_TAX_EXTENSION,
  SET_TAX_FILING_VIEWED,
} from '../actionTypes';

/**
 * Looked up in the contract's type, so the stored extension follows it when its fields change.
 */
type Extension = TaxFilingStatusData['tax_extension_data'];

export type FileTaxReturnState = {
  sessionLastTaxFilingStatusIndex: number;
  taxFilingViewed: boolean;
  lastAnsweredQuestionId: number;
  /** The user has acknowledged the October filing deadline. */
  receivedDeadlineReminder: boolean;
  docUploadButtonSeen: boolean;
  /** Of last year's return, as far as it is known. */
  extension: Extension;
};

/**
 * The extension starts as an object with a null status, not as null, so its status can be read
 * without a check.
 */
export const initialState: FileTaxReturnState = {
  sessionLastTaxFilingStatusIndex: 0,
  taxFilingViewed: true,
  lastAnsweredQuestionId: 0,
  receivedDeadlineReminder: false,
  docUploadButtonSeen: false,
  extension: { status: null },
};

export type FileTaxReturnAction =
  | { type: typeof SET_LAST_TAX_FILING_STATUS; payload: number }
  | { type: typeof SET_TAX_FILING_VIEWED }
  | { type: typeof SET_RECEIVED_DEADLINE_REMINDER }
  | { type: typeof SET_DOC_UPLOAD_BUTTON_SEEN }
  | { type: typeof SET_TAX_EXTENSION; payload: Extension };

export const setReceivedTaxDeadlineReminder = (): FileTaxReturnAction => ({
  type: SET_RECEIVED_DEADLINE_REMINDER,
});

export const setTaxExtension = (payload: Extension): FileTaxReturnAction => ({
  type: SET_TAX_EXTENSION,
  payload,
});

export const fileTaxReturn = (
  state = initialState,
  action: FileTaxReturnAction,
): FileTaxReturnState => {
  switch (action.type) {
    case SET_LAST_TAX_FILING_STATUS:
      return { ...state, sessionLastTaxFilingStatusIndex: action.payload };
    case SET_TAX_FILING_VIEWED:
      return { ...state, taxFilingViewed: false };
    case SET_RECEIVED_DEADLINE_REMINDER:
      return { ...state, receivedDeadlineReminder: true };
    case SET_DOC_UPLOAD_BUTTON_SEEN:
      return { ...state, docUploadButtonSeen: true };
    case SET_TAX_EXTENSION:
      // Replaces the extension whole: a field that the payload leaves out is gone afterwards, not
      // kept from before.
      return { ...state, extension: action.payload };
    default:
      return state;
  }
};
