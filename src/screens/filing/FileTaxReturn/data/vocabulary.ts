import { APP_PREV_YEAR } from '@/constants/years';

/** The year whose return is filed, whichever one is selected in the app. */
export const TAX_FILING_YEAR = APP_PREV_YEAR;

export const FILE_TAX_NAV_HEADER_TEXT = 'Tax filing';
export const TAX_PAYMENT_NAV_TEXT = 'Tax payments';

/** What a screen of the filing tells the flow, which decides where it leads. */
export const SCREEN_EVENT = {
  PRIMARY_BUTTON_CLICK: 'PRIMARY_BUTTON_CLICK',
  SECONDARY_BUTTON_CLICK: 'SECONDARY_BUTTON_CLICK',
  BACK_BUTTON_CLICK: 'BACK_BUTTON_CLICK',
} as const;
export type ScreenEvent = keyof typeof SCREEN_EVENT;

export const LINK_ACCOUNT_OPTIONS = {
  ALL_ACCOUNTS_LINKED: 'All accounts are linked',
  LINK_ANOTHER: 'Link another account',
} as const;

export const FILE_TAX_STATUS_TYPE = {
  COMPLETED: 'COMPLETED',
  PENDING: 'PENDING',
  UNINITIALISED: 'UNINITIALISED',
} as const;
export type FileTaxStatusType = keyof typeof FILE_TAX_STATUS_TYPE;

/** The steps of a filing, in their order. */
export const FILE_TAX_STATUS = {
  FIND_DEDUCTIONS: 1,
  COMPLETE_TAX_PROFILE: 2,
  REVIEW_TAX_PROFILE: 3,
  SELECT_DEDUCTION_METHOD: 4,
  DOCUMENT_UPLOAD: 5,
  CPA_PREPARES_TAX_RETURN: 6,
  REVIEW_E_SIGN: 7,
  CPA_FILES_TAX_RETURN: 8,
} as const;

export const FILE_TAX_SUB_STATUS = {
  LINK_ALL_ACCOUNTS: 1,
  CLASSIFY_EXPENSES: 2,
  UPLOAD_DOCUMENTS: 3,
  CPA_REVIEW_DOCUMENTS: 4,
  REVIEW_TAX_RETURN: 7,
  AUTHORIZE_E_FILING: 8,
  CPA_FILES_TAX_RETURN: 9,
  IRS_APPROVES_RETURN: 10,
  PAYMENT_DETAILS_SUBMITTED: 11,
} as const;
