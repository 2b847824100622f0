import {
  SET_DOC_UPLOAD_BUTTON_SEEN,
  SET_LAST_TAX_FILING_STATUS,
  SET_RECEIVED_DEADLINE_REMINDER,
  SET_TAX_FILING_VIEWED,
} from '../actionTypes';

export type FileTaxReturnState = {
  sessionLastTaxFilingStatusIndex: number;
  taxFilingViewed: boolean;
  lastAnsweredQuestionId: number;
  /** The user has acknowledged the October filing deadline. */
  receivedDeadlineReminder: boolean;
  docUploadButtonSeen: boolean;
};

export const initialState: FileTaxReturnState = {
  sessionLastTaxFilingStatusIndex: 0,
  taxFilingViewed: true,
  lastAnsweredQuestionId: 0,
  receivedDeadlineReminder: false,
  docUploadButtonSeen: false,
};

export type FileTaxReturnAction =
  | { type: typeof SET_LAST_TAX_FILING_STATUS; payload: number }
  | { type: typeof SET_TAX_FILING_VIEWED }
  | { type: typeof SET_RECEIVED_DEADLINE_REMINDER }
  | { type: typeof SET_DOC_UPLOAD_BUTTON_SEEN };

export const setReceivedTaxDeadlineReminder = (): FileTaxReturnAction => ({
  type: SET_RECEIVED_DEADLINE_REMINDER,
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
    default:
      return state;
  }
};
