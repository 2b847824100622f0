/*
 * Runs `handleFileUpload` against the real store and a session that plays the backend, without any
 * screen. Requests are answered here: those to the storage directly, all others by passing them on
 * to the session. Two switches break that path, one by refusing the file at the storage, the other
 * by losing an answer after the backend has acted. The tests then compare the rows of the store.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { addStatement, fetchAllUploadedStatements } from '@/services/actions/statements';
import { lostConnection } from '@/services/api/lostConnection';
import { answerRequests } from '@/services/api/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { dispatch } from '@/store/storeRef';
import { handleFileUpload } from './upload/uploadFile';

/**
 * The defaults pass the local checks, so a test names only what should go wrong.
 */
const pdf = (name: string, size = 10, mimeType = 'application/pdf') => ({
  name,
  size,
  mimeType,
  uri: `file:///${name}`,
});
/**
 * Backend statements come first and pending rows after them, which the expected lists rely on.
 */
const rows = () => {
  const { statements, pendingStatements } = store.getState().uploadStatements;
  return [...statements, ...pendingStatements].map((row) => [row.name, row.status, row.error_code]);
};
/**
 * Progress is not examined here, so the reports go nowhere.
 */
const report = () => {};
const MARCH = {
  id: 1,
  name: 'march.pdf',
  status: 'UPLOADED',
  is_user_onboarding_complete: false,
} as const;

let isStorageDown = false;
/** The backend does what it is asked, and nobody hears of it. */
let isAnswerLost = false;

// Each test gets a new session and both switches turned off, so no failure carries over.
beforeEach(async () => {
  isStorageDown = false;
  isAnswerLost = false;
  const { send } = await startSession();
  answerRequests(async ({ method, url, data }) => {
    const { pathname } = new URL(url);
    if (pathname === '/upload/') return { status: isStorageDown ? 500 : 204 };
    // The session knows its paths without the `/api` prefix.
    const answer = await send(method, pathname.replace('/api', ''), data);
    // Thrown after `send`, so the statement exists on the backend while the app sees a lost
    // connection.
    if (isAnswerLost && pathname.endsWith('/bank_statements/')) throw lostConnection('lost');
    return { status: answer.status, data: answer.data };
  });
});

test('a picked file becomes a statement of the backend', async () => {
  // Picked without an extension, stored with one.
  await handleFileUpload(pdf('march'), report);
  expect(rows()).toEqual([['march.pdf', 'UPLOADED', undefined]]);
});

test.each([
  ['of another kind', pdf('a.pdf', 10, 'image/png'), 'WRONG_FILE_FORMAT'],
  ['too big', pdf('a.pdf', 100_000_001), 'EXCEEDED_MAX_FILE_LIMIT'],
])('a file %s is refused', async (_, file, code) => {
  await handleFileUpload(file, report);
  expect(rows()).toEqual([['a.pdf', 'ERROR', code]]);
});

test('of two files with one name in the same pick only the first is uploaded', async () => {
  // `map` starts both uploads before either one is awaited, just as one pick with two files does.
  // The first has added its pending row by then, so the second finds the name taken.
  await Promise.all([pdf('a.pdf'), pdf('a.pdf')].map((file) => handleFileUpload(file, report)));
  expect(rows()).toEqual([
    ['a.pdf', 'UPLOADED', undefined],
    ['a.pdf', 'ERROR', 'DUPLICATE_FILENAME'],
  ]);
});

test('a failed upload says so', async () => {
  expectReports('UploadStatementsToS3Failed');
  isStorageDown = true;
  await handleFileUpload(pdf('a.pdf'), report);
  expect(rows()).toEqual([['a.pdf', 'ERROR', 'UPLOAD_FAILURE']]);
});

test('a file whose upload was never answered is no failure once the backend lists it', async () => {
  expectReports('PostUploadInfoFailed');
  isAnswerLost = true;
  await handleFileUpload(pdf('a.pdf'), report);
  expect(rows()).toEqual([['a.pdf', 'ERROR', 'UPLOAD_FAILURE']]);
  // The list comes from the same address, so its answer has to get through again.
  isAnswerLost = false;
  await dispatch(fetchAllUploadedStatements(true));
  // One row and not two: the listed statement takes the place of the failed row with the same
  // name.
  expect(rows()).toEqual([['a.pdf', 'UPLOADED', undefined]]);
});

test('a list that was asked for before an upload does not take the file away', async () => {
  // Not awaited yet, so the request is under way before the statement is added. MARCH exists only
  // in the store, and the answer arrives without it.
  const older = dispatch(fetchAllUploadedStatements(true));
  dispatch(addStatement(MARCH));
  await older;
  expect(rows()).toEqual([['march.pdf', 'UPLOADED', undefined]]);
});
