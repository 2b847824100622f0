/*
 * Takes one picked file from the device to a statement of the backend. After the local checks the
 * file gets a pending row in the store, then three requests follow in order: ask for an upload
 * target, send the file to the storage, and tell the backend about it. On success the backend's
 * statement replaces the pending row; on failure that row stays and carries an error code.
 * Progress does not go through the store but through the `report` callback, under the id of the
 * row.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { StatementErrorCode, StatementStatus } from '@/constants/taxProfileVocabulary';
import type { StatementUploadTarget } from '@/contract/records/statements';
import type { PickedDocument } from '@/platform/documentPicker';
import {
  addPendingStatement,
  addStatement,
  deletePendingStatement,
  editPendingStatement,
} from '@/services/actions/statements';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  generateStatementUploadLink,
  postStatementUploadInfo,
  uploadStatementsOnS3,
} from '@/services/api/statements';
import { dispatch, getState } from '@/store/storeRef';
import {
  CLIENT_ID_PREFIX,
  MAX_PDF_SIZE_LIMIT_BYTES,
  PDF_FILE_EXTENSION,
  PDF_FILE_FORMAT,
} from './constants';

/**
 * Shown as soon as an upload starts, and held back from the storage progress so that the last step
 * has something left to fill.
 */
const FIRST_PROGRESS = 0.05;
/**
 * Counts for as long as the module is loaded, so no two client rows share an id.
 */
let clientRows = 0;

/**
 * Sends the same failure to both sinks: the event gets only the non-sensitive error text and the
 * extras, the crash report gets the error itself.
 */
export const reportFailure = (name: string, error: unknown, extras: object = {}) => {
  logDebugEvent({
    short_desc: name,
    extraParams: { error: getNonSensitiveErrStringForLogging(error), ...extras },
  });
  captureSentryException(error, name);
};

// In a browser the address of a file holds its whole content, which no log may see.
const describe = ({ name, size, mimeType }: PickedDocument) => ({ name, size, type: mimeType });

const convertToSafeFileName = (file: PickedDocument) => {
  // Checks and upload both use the name returned here, so a file called "march" collides with an
  // existing "march.pdf".
  if (file.name.endsWith(PDF_FILE_EXTENSION)) return file.name;
  logDebugEvent({ short_desc: 'UploadPDFExtensionMissing', extraParams: describe(file) });
  return `${file.name}${PDF_FILE_EXTENSION}`;
};

const handleClientSideChecks = (file: PickedDocument, name: string) => {
  if (file.mimeType !== PDF_FILE_FORMAT) return StatementErrorCode.WRONG_FILE_FORMAT;
  // Exactly 100,000,000 bytes still passes; one byte more is refused.
  if (file.size > MAX_PDF_SIZE_LIMIT_BYTES) return StatementErrorCode.EXCEEDED_MAX_FILE_LIMIT;
  const { statements, pendingStatements } = getState().uploadStatements;
  // Pending rows count whatever their status, so a name stays taken by a failed row until that row
  // is deleted.
  const isTaken = [...statements, ...pendingStatements].some((row) => row.name === name);
  return isTaken ? StatementErrorCode.DUPLICATE_FILENAME : undefined;
};

const requestTarget = async (name: string): Promise<StatementUploadTarget> => {
  const { data } = await generateStatementUploadLink(name);
  // Thrown inside the `try` of `upload`, so an incomplete target ends like a failed link request.
  if (!data.url || !data.fields) throw new Error('The upload link is incomplete');
  return data;
};

/** The storage reads the fields in order and takes the file as the last of them. */
const createForm = (fields: Record<string, string>, file: PickedDocument, name: string) => {
  const form = new FormData();
  for (const [field, value] of Object.entries(fields)) form.append(field, value);
  // In a browser the picked file is wrapped again to give it the corrected name. On a device React
  // Native's FormData takes an object with a uri and reads the file from there; the DOM types do
  // not know that form, hence the cast.
  const content = file.file
    ? new File([file.file], name, { type: file.mimeType })
    : { uri: file.uri, name, type: file.mimeType };
  form.append('file', content as Blob);
  return form;
};

/**
 * A fraction sets the progress of a row, `undefined` removes it.
 */
type ReportProgress = (id: string, fraction: number | undefined) => void;

const upload = async (file: PickedDocument, name: string, id: string, report: ReportProgress) => {
  // Names the step that is running, so that the single `catch` can report which one failed. It has
  // to be moved on before each request, not after.
  let step = { failure: 'RequestLinkForStatementsFailed', extras: { name } as object };
  try {
    const { url, fields, s3_key } = await requestTarget(name);
    logDebugEvent({ short_desc: 'UploadSuccessLinkGeneration', extraParams: { fileName: name } });
    step = { failure: 'UploadStatementsToS3Failed', extras: {} };
    await uploadStatementsOnS3(url, createForm(fields, file, name), ({ progress }) => {
      // Shifted down by 0.05 but never below it: 0.07 is shown as 0.05, 0.5 as 0.45, and a
      // finished transfer as 0.95. The full bar is left to the step after the storage.
      if (progress) report(id, Math.max(progress - FIRST_PROGRESS, FIRST_PROGRESS));
    });
    logDebugEvent({ short_desc: 'UploadSuccessS3', extraParams: { fileName: name } });
    step = { failure: 'PostUploadInfoFailed', extras: { name, s3Key: s3_key } };
    report(id, 1);
    const { data } = await postStatementUploadInfo(name, s3_key);
    logDebugEvent({ short_desc: 'UploadSuccessPostInfo', extraParams: data });
    // The new row is added before the pending one goes, so the file does not drop out of the list
    // in between.
    dispatch(addStatement(data));
    dispatch(deletePendingStatement(id));
  } catch (error) {
    // The error ends here as a row the user can see and delete; callers need not handle a
    // rejection for it.
    reportFailure(step.failure, error, step.extras);
    const { UPLOAD_FAILURE } = StatementErrorCode;
    dispatch(
      editPendingStatement(id, { status: StatementStatus.ERROR, error_code: UPLOAD_FAILURE }),
    );
  } finally {
    // Runs after success and failure alike, so no progress is left behind for a row that is done.
    report(id, undefined);
  }
};

/**
 * Nothing is awaited between the name check and the adding of the pending row. Files of one pick
 * that are started one after another therefore see each other's rows, and the second of two equal
 * names is refused.
 */
export const handleFileUpload = async (file: PickedDocument, report: ReportProgress) => {
  logDebugEvent({ short_desc: 'UploadRawFileResponse', extraParams: describe(file) });
  const name = convertToSafeFileName(file);
  const error_code = handleClientSideChecks(file, name);
  clientRows += 1;
  const id = `${CLIENT_ID_PREFIX}${clientRows}`;
  // A refused file still gets a row, so the user sees why; it makes no request and reports no
  // progress.
  if (error_code) {
    dispatch(addPendingStatement({ id, name, status: StatementStatus.ERROR, error_code }));
    const extraParams = { clientSideError: error_code, ...describe(file), name };
    logInfoEvent({ short_desc: 'ClientSideErrored', extraParams });
    return;
  }
  logDebugEvent({ short_desc: 'UploadFileLocalChecksPassed', extraParams: describe(file) });
  dispatch(addPendingStatement({ id, name, status: StatementStatus.UPLOADING }));
  report(id, FIRST_PROGRESS);
  await upload(file, name, id, report);
};
