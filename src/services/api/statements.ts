/*
 * Handles bank statements from the upload link to the submission. The file itself goes to the
 * given URL as an external call, without the app's token, while the other calls go to the backend
 * with it.
 */
import { apiDelete, apiGet, apiPost, postExternalUrl, type UploadProgress } from './http';

export const getAllStatements = () => apiGet('/bank_statements/');

export const generateStatementUploadLink = (filename: string) =>
  apiPost('/bank_statements/gen_upload_link/', { filename });

/** The client writes the content type, since only it knows the boundary between the fields. */
export const uploadStatementsOnS3 = (
  url: string,
  form: FormData,
  onUploadProgress?: (progress: UploadProgress) => void,
) => postExternalUrl(url, form, {}, onUploadProgress);

export const postStatementUploadInfo = (filename: string, s3_key: string) =>
  apiPost('/bank_statements/', { filename, s3_key });

/**
 * The id travels in the path alone; no body is sent.
 */
export const deleteUploadedStatement = (statementId: number) =>
  apiDelete(['/bank_statements/:id/', statementId]);

/**
 * Takes a list of ids, so several statements go in one request.
 */
export const submitUploadedStatements = (stmt_ids: number[]) =>
  apiPost('/bank_statements/submit/', { stmt_ids });

export const sendStatementsOnboardingComplete = (stmt_ids: number[]) =>
  apiPost('/bank_statements/mark_stmts_onboarded/', { stmt_ids });

export const getWebAppUploadLink = () => apiGet('/bank_statements/webapp_upload_link/');
