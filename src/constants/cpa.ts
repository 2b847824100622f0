/*
 * Holds the words used between the user and the accountant, for questions, requested documents and
 * calls, and turns two stored values into text for the screen. `getDocType` looks up the wording
 * in `documentList` and puts the year in place of the marker: W2_FORM with 2025 gives 'All your
 * W2s from 2025', while STATE_TAX_RETURN with 2025 names 2024. A type that is missing, empty or
 * unknown gives an empty text. The default year applies when the argument is left out or
 * undefined. `getTrucatedFilename` treats a missing name as empty and leaves the cutting to
 * `shortenTo`.
 */
import { shortenTo } from './helpers/texts';
import { type LookupTable, lookupTable } from './lookupTable';
import { APP_PREV_YEAR } from './years';

/**
 * This object and the type after it share a name, so one import serves both as value and as type;
 * the next two groups are built alike.
 */
export const CPAQuestionType = {
  GENERAL: 'GENERAL',
  TXN_RELATED: 'TXN_RELATED',
  TAX_FILING: 'TAX_FILING',
  QTC: 'QTC',
} as const;
export type CPAQuestionType = (typeof CPAQuestionType)[keyof typeof CPAQuestionType];

/**
 * GENERAL is spelled the same as the general question type above. The compiler accepts either in
 * place of the other, so code has to know which of the two fields it is reading.
 */
export const CPAQuestionsSubType = {
  ADDITIONAL_DOC: 'ADDITIONAL_DOC',
  WRONG_DOC: 'WRONG_DOC',
  INFO_MISMATCH: 'INFO_MISMATCH',
  DOC_NOT_CLEAR: 'DOC_NOT_CLEAR',
  INCOMPLETE_DOC: 'INCOMPLETE_DOC',
  GENERAL: 'GENERAL',
  TAX_RETURN_REVIEW: 'TAX_RETURN_REVIEW',
} as const;
export type CPAQuestionsSubType = (typeof CPAQuestionsSubType)[keyof typeof CPAQuestionsSubType];

/**
 * ALL, IGNORE and RESOLVED_N_UNREAD have no label in the table below. RESOLVED_N_UNREAD is not
 * among the open states either, although its text contains 'UNREAD', so compare whole values and
 * do not search for a part.
 */
export const CPAQuestionStatus = {
  UNREAD: 'UNREAD',
  AWAITING_RESPONSE: 'AWAITING_RESPONSE',
  PENDING_ACTION: 'PENDING_ACTION',
  ALL: 'ALL',
  IGNORE: 'IGNORE',
  RESOLVED: 'RESOLVED',
  RESOLVED_N_UNREAD: 'RESOLVED_N_UNREAD',
  READ: 'READ',
} as const;
export type CPAQuestionStatus = (typeof CPAQuestionStatus)[keyof typeof CPAQuestionStatus];

/** States without a label show none. */
export const CPAQueryStatus: LookupTable<string> = lookupTable({
  UNREAD: 'UNREAD',
  PENDING_ACTION: 'PENDING ACTION',
  RESOLVED: 'RESOLVED',
  READ: 'READ',
  AWAITING_RESPONSE: 'AWAITING CPA RESPONSE',
});

/** A question in one of these states is open. */
export const actionRequiredStatus: readonly string[] = [
  CPAQuestionStatus.UNREAD,
  CPAQuestionStatus.PENDING_ACTION,
  CPAQuestionStatus.AWAITING_RESPONSE,
];

/**
 * Each value equals its key and is at the same time the key of the wording in `documentList`. A
 * new type needs an entry there too, or `getDocType` returns an empty text for it. Similar entries
 * are separate types: OTHER reads 'Others' while OTHER_1 reads 'Other document 1', and of the two
 * K-1 types just K_1_1120S_1065 mentions the year.
 */
export const docType = {
  DL_OR_STATE_ISSUED_ID: 'DL_OR_STATE_ISSUED_ID',
  LAST_YEAR_TAX_RETURN_FORM_1040: 'LAST_YEAR_TAX_RETURN_FORM_1040',
  W2_FORM: 'W2_FORM',
  FORM_1099_NEC_K_MISC: 'FORM_1099_NEC_K_MISC',
  FORM_1099_INT: 'FORM_1099_INT',
  FORM_1099_DIV: 'FORM_1099_DIV',
  FORM_1099_G: 'FORM_1099_G',
  FORM_1099_B: 'FORM_1099_B',
  CHARITABLE_CONTRI_DOC: 'CHARITABLE_CONTRI_DOC',
  BUSINESS_REGISTRATION_DOC: 'BUSINESS_REGISTRATION_DOC',
  IRA_CONTRI_PROOF: 'IRA_CONTRI_PROOF',
  ESTIMATED_TAX_PAYMENT_PROOF: 'ESTIMATED_TAX_PAYMENT_PROOF',
  MORTGAGE: 'MORTGAGE',
  STATE_N_LOCAL_TAX: 'STATE_N_LOCAL_TAX',
  STATE_N_LOCAL_REAL_ESTATE_TAX: 'STATE_N_LOCAL_REAL_ESTATE_TAX',
  PERSONAL_PROPERTY_TAX: 'PERSONAL_PROPERTY_TAX',
  GAMBLING_LOSS: 'GAMBLING_LOSS',
  CASUALTY_N_THEFT_LOSS: 'CASUALTY_N_THEFT_LOSS',
  D1099_R: 'D1099_R',
  D1099_SA: 'D1099_SA',
  K_1_1120S_1065: 'K_1_1120S_1065',
  MEDICAL_EXPENSE_PROOF: 'MEDICAL_EXPENSE_PROOF',
  STUDENT_LOAN_INTEREST: 'STUDENT_LOAN_INTEREST',
  VEHICLE_LOAN: 'VEHICLE_LOAN',
  OTHER: 'OTHER',
  SPOUSE_DL: 'SPOUSE_DL',
  K_1: 'K_1',
  STATE_TAX_RETURN: 'STATE_TAX_RETURN',
  OTHER_1: 'OTHER_1',
  OTHER_2: 'OTHER_2',
  OTHER_3: 'OTHER_3',
  OTHER_4: 'OTHER_4',
  OTHER_5: 'OTHER_5',
  OTHER_6: 'OTHER_6',
  OTHER_7: 'OTHER_7',
  OTHER_8: 'OTHER_8',
  OTHER_9: 'OTHER_9',
  OTHER_10: 'OTHER_10',
} as const;
/**
 * Covers the known types, whereas `getDocType` takes any string, null or undefined, so a value
 * need not be checked against this union before asking for its wording.
 */
export type DocType = (typeof docType)[keyof typeof docType];

/** What a document request asks for; `getDocType` fills in the tax year. */
export const documentList: LookupTable<string, DocType> = lookupTable({
  DL_OR_STATE_ISSUED_ID: "Driver's license or state issued ID",
  LAST_YEAR_TAX_RETURN_FORM_1040: "Last year's Tax Return",
  W2_FORM: 'All your W2s from {year}',
  FORM_1099_NEC_K_MISC: 'All your 1099-NEC/K/MISC from {year}',
  FORM_1099_INT: 'All your 1099-INT from {year}',
  FORM_1099_DIV: 'All your 1099-DIV from {year}',
  FORM_1099_G: 'All your 1099-G from {year}',
  FORM_1099_B: 'All your 1099-B from {year}',
  CHARITABLE_CONTRI_DOC: 'Supporting documents for charity contributions',
  BUSINESS_REGISTRATION_DOC: 'Business registration document',
  IRA_CONTRI_PROOF: 'Supporting document for IRA contributions',
  ESTIMATED_TAX_PAYMENT_PROOF: 'Tax payment receipts',
  MORTGAGE: 'All your Form 1098 from {year}',
  STATE_N_LOCAL_TAX: 'Supporting docs for state & local income taxes',
  STATE_N_LOCAL_REAL_ESTATE_TAX: 'Supporting docs for real estate tax',
  PERSONAL_PROPERTY_TAX: 'Supporting docs for property tax',
  GAMBLING_LOSS: 'Gambling loss',
  CASUALTY_N_THEFT_LOSS: 'Casualty and theft loss',
  D1099_R: 'All your 1099-R from {year}',
  D1099_SA: '1099-SA from {year}',
  K_1_1120S_1065: 'All your K-1(1120S)/(1065) from {year}',
  MEDICAL_EXPENSE_PROOF: 'Supporting Documents for medical expense',
  STUDENT_LOAN_INTEREST: 'All your Form 1098-E from {year}',
  VEHICLE_LOAN: 'Supporting docs for vehicle loan',
  OTHER: 'Others',
  SPOUSE_DL: "Your spouse's DL",
  K_1: 'Schedule K-1',
  STATE_TAX_RETURN: 'Your {year before} state tax return',
  OTHER_1: 'Other document 1',
  OTHER_2: 'Other document 2',
  OTHER_3: 'Other document 3',
  OTHER_4: 'Other document 4',
  OTHER_5: 'Other document 5',
  OTHER_6: 'Other document 6',
  OTHER_7: 'Other document 7',
  OTHER_8: 'Other document 8',
  OTHER_9: 'Other document 9',
  OTHER_10: 'Other document 10',
});

/**
 * No union type is derived for this group or for the call groups below; code that wants one has to
 * build it from the object.
 */
export const INFO_MISMATCH_OPTIONS = {
  DOC: 'DOC',
  INFO: 'INFO',
} as const;

/**
 * The three call groups use separate texts for related things: CANCEL here, CALL_CANCELLED as a
 * status and CANCEL_CALL as the action of the user. A value from one group matches nothing in the
 * other two.
 */
export const CALL_ACTION = {
  CANCEL: 'CANCEL',
  VIEW_DETAILS: 'VIEW_DETAILS',
  SCHEDULE_SUCCESS: 'SCHEDULE_SUCCESS',
} as const;

/**
 * Where a call stands, as opposed to what was just done about it. NA is a regular value here, so a
 * test for a missing status does not catch it.
 */
export const CALL_STATUS = {
  NA: 'NA',
  CALL_MESSAGE_SENT: 'CALL_MESSAGE_SENT',
  CALL_SCHEDULED: 'CALL_SCHEDULED',
  CALL_CANCELLED: 'CALL_CANCELLED',
  CALL_OVER: 'CALL_OVER',
} as const;

export const CPA_CALL_USER_ACTION = {
  SCHEDULE_CALL: 'SCHEDULE_CALL',
  RESCHEDULE_CALL: 'RESCHEDULE_CALL',
  CANCEL_CALL: 'CANCEL_CALL',
} as const;

/** `taxYear` is that of the question; without one the return of last year is meant. */
export const getDocType = (type: string | null | undefined, taxYear = APP_PREV_YEAR): string =>
  ((type && documentList[type]) || '')
    .replace('{year}', String(taxYear))
    .replace('{year before}', String(taxYear - 1));

/** The name, cut to exactly the given length when it is longer. */
export const getTrucatedFilename = (
  name: string | null | undefined,
  maximumLength: number,
): string => shortenTo(name ?? '', maximumLength);
