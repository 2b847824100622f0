/**
 * Defines the states and the error codes of an uploaded statement as constant objects. Each has a
 * type of the same name, derived from its values, so a code added to the object also widens the
 * type.
 */
export const StatementStatus = {
  UPLOADING: 'UPLOADING',
  UPLOADED: 'UPLOADED',
  SUBMITTED: 'SUBMITTED',
  PARSED: 'PARSED',
  ERROR: 'ERROR',
} as const;
export type StatementStatus = (typeof StatementStatus)[keyof typeof StatementStatus];

export const StatementErrorCode = {
  DUPLICATE_FILENAME: 'DUPLICATE_FILENAME',
  EXCEEDED_MAX_FILE_LIMIT: 'EXCEEDED_MAX_FILE_LIMIT',
  WRONG_FILE_FORMAT: 'WRONG_FILE_FORMAT',
  UPLOAD_FAILURE: 'UPLOAD_FAILURE',
  EXTRACTION_FAILED: 'EXTRACTION_FAILED',
  NO_TXNS_FOUND: 'NO_TXNS_FOUND',
  MORE_THAN_2_YEARS_IN_PDF: 'MORE_THAN_2_YEARS_IN_PDF',
  GENERIC_ERROR: 'GENERIC_ERROR',
} as const;
export type StatementErrorCode = (typeof StatementErrorCode)[keyof typeof StatementErrorCode];
