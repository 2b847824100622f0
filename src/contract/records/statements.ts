import type { StatementErrorCode, StatementStatus } from '@/constants/taxProfileVocabulary';

/** A bank statement that the backend knows. */
export type UploadedStatement = {
  id: number;
  name: string;
  status: StatementStatus;
  error_code?: StatementErrorCode | '' | null;
  is_user_onboarding_complete?: boolean;
};

/** A picked file until the backend records it; its id is a text that begins "client-id-". */
export type PendingStatementRow = {
  id: string;
  name: string;
  status: Extract<StatementStatus, 'UPLOADING' | 'ERROR'>;
  error_code?: StatementErrorCode;
};

/** Where a file goes, and the form fields that must come before it. */
export type StatementUploadTarget = {
  url: string;
  fields: Record<string, string>;
  /** Under this key the file is registered afterwards. */
  s3_key: string;
};
