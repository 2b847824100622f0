/*
 * Limits, texts and lookup tables shared by the upload checks, the hook and the tiles. Both tables
 * are keyed by plain strings, so their readers supply a fallback for values that have no entry.
 */
import { StatementErrorCode, StatementStatus } from '@/constants/taxProfileVocabulary';

/**
 * Starts the ids of client rows, which keeps them strings while backend ids are numbers.
 */
export const CLIENT_ID_PREFIX = 'client-id-';
/** Decimal megabytes, as the error text promises. */
export const MAX_PDF_SIZE_LIMIT_BYTES = 100_000_000;
export const PDF_FILE_FORMAT = 'application/pdf';
export const PDF_FILE_EXTENSION = '.pdf';

export const UPLOAD_BUTTON_TITLE = {
  UPLOAD_STATEMENTS: 'Upload statements',
  UPLOAD_FROM_COMPUTER: 'Upload from computer instead',
  ADD_MORE_STATEMENTS: 'Add more statements',
  SUBMIT: 'Submit',
} as const;

/**
 * Lower numbers stand higher in the list: handed-in statements first, then those ready to submit,
 * then errors, with running uploads at the end.
 */
export const statusToSortOrderMap: Readonly<Record<string, number>> = {
  [StatementStatus.PARSED]: 0,
  [StatementStatus.SUBMITTED]: 1,
  [StatementStatus.UPLOADED]: 2,
  [StatementStatus.ERROR]: 3,
  [StatementStatus.UPLOADING]: 4,
};

/**
 * Covers codes set by the client's own checks as well as those that come with a statement from the
 * backend.
 */
export const errorCodeToErrorCopyMap: Readonly<Record<string, string>> = {
  [StatementErrorCode.DUPLICATE_FILENAME]: 'Documents can’t have the same name',
  [StatementErrorCode.EXCEEDED_MAX_FILE_LIMIT]: 'Document is bigger than 100MB',
  [StatementErrorCode.WRONG_FILE_FORMAT]: 'Document is not a pdf',
  [StatementErrorCode.UPLOAD_FAILURE]: 'File couldn’t be uploaded. Please try again',
  [StatementErrorCode.EXTRACTION_FAILED]: 'Failed to extract transactions',
  [StatementErrorCode.NO_TXNS_FOUND]: 'Document has zero transactions',
  [StatementErrorCode.MORE_THAN_2_YEARS_IN_PDF]: 'Document has more than two years of transactions',
  [StatementErrorCode.GENERIC_ERROR]: 'Unable to fetch transactions',
};
