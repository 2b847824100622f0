/*
 * Drives the upload screen and the screen for errored statements through their buttons, against a
 * session that plays the backend. A test first puts statements into that session, then renders,
 * presses, and checks three things: what the user reads, which navigation event went to `send`,
 * and what the backend holds afterwards. The session can also make an address fail, keep its
 * answer back, or let time pass, which is how refusals, slow answers and finished reading are
 * produced.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { UploadedStatement } from '@/contract/records/statements';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { pickDocuments } from '@/platform/documentPicker';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import type { Opener } from '@/services/actions/levelsNavigation';
import { fetchAllUploadedStatements } from '@/services/actions/statements';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { UploadStatements } from './UploadStatements';
import { UploadStatementsErrored } from './UploadStatementsErrored';

// The system picker cannot run in a test, so a test that adds a file decides itself what was
// picked.
jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));

const button = (name: string) => screen.getByRole('button', { name });
/**
 * The async `act` lets promises started by the press go on and their state updates land before the
 * next assertion.
 */
const press = (name: string) => act(async () => void fireEvent.press(button(name)));

type Session = Awaited<ReturnType<typeof startSession>>;
/**
 * Puts a statement straight into the backend, past the picker, the client checks and the storage.
 */
const upload = ({ send }: Session, filename: string) =>
  send('POST', '/bank_statements/', { filename, s3_key: 'key' });
/**
 * Reads from the backend and not from the store, so it proves that a change really got there.
 */
const statesOf = async ({ get }: Session) => {
  const statements = await get<UploadedStatement[]>('/bank_statements/');
  return statements.map(({ name, status }) => [name, status]);
};

test('a statement can be deleted, a refused file stands in the way, the rest is submitted', async () => {
  const session = await startSession();
  await upload(session, 'march.pdf');
  await upload(session, 'april.pdf');
  const send = renderScreen('UploadStatements', UploadStatements);
  expect(await screen.findByText(/Upload files \(2\)/)).toBeTruthy();
  await press('Delete april.pdf');
  await waitFor(() => expect(screen.queryByText('april.pdf')).toBeNull());

  // The same name as the statement still listed, so the duplicate check refuses this file before
  // any upload begins.
  jest
    .mocked(pickDocuments)
    .mockResolvedValue([{ name: 'march.pdf', size: 1, mimeType: 'application/pdf', uri: '' }]);
  await press('Add more statements');
  expect(screen.getByText('Documents can’t have the same name')).toBeTruthy();
  expect(button('Submit')).toBeDisabled();
  // Both rows are called march.pdf now. Uploaded rows sort before errored ones (2 before 3), so
  // index 1 is the refused file; deleting index 0 would remove the good statement and leave Submit
  // disabled.
  fireEvent.press(screen.getAllByRole('button', { name: 'Delete march.pdf' })[1]!);
  await waitFor(() => expect(button('Submit')).toBeEnabled());

  await press('Submit');
  await waitFor(() => expect(send).toHaveBeenCalledWith('NEXT', expect.anything()));
  // The refused file never reached the backend, and april.pdf was deleted there as well, so one
  // statement remains.
  expect(await statesOf(session)).toEqual([['march.pdf', 'SUBMITTED']]);
});

// The number is the milliseconds that pass after submitting: at 0 the statement is still being
// read, after 60,000 it has been read. In the third row the user was sent back for more, so a read
// statement alone no longer opens the way.
test.each<[string, number, Opener | undefined, boolean]>([
  ['being read', 0, undefined, true],
  ['read', 60_000, undefined, true],
  ['read but not enough', 60_000, 'UploadStatementsErrored', false],
])(
  'statements that were submitted without an answer and are %s: can the user go on?',
  async (_, time, prevScreen, canGoOn) => {
    const session = await startSession();
    const { data } = await upload(session, 'march.pdf');
    const stmt_ids = [(data as UploadedStatement).id];
    // Submitted behind the app's back: the screen finds a statement that it never submitted
    // itself.
    await session.send('POST', '/bank_statements/submit/', { stmt_ids });
    session.pass(time);
    const send = renderScreen('UploadStatements', () => (
      <UploadStatements route={{ params: { prevScreen } }} />
    ));
    await screen.findByText('march.pdf');
    // With nothing newly uploaded and an opener that asks for more, Submit has to stay disabled.
    if (!canGoOn) return expect(button('Submit')).toBeDisabled();
    await press('Submit');
    await waitFor(() => expect(send).toHaveBeenCalledWith('NEXT', expect.anything()));
    // No row is in the uploaded state, so the screen goes on without asking the backend to submit
    // an empty list.
    expect(session.sent.filter(({ url }) => url.includes('/submit/'))).toEqual([]);
  },
);

/**
 * Adds the providers for toasts and portals, which tests need when they look for an error notice
 * or the bottom sheet. The route has no params, so the screen falls back to its default opener.
 */
const renderWithNotices = () =>
  renderScreen('UploadStatements', () => (
    <PortalProvider>
      <ToastBarProvider>
        <UploadStatements route={{}} />
      </ToastBarProvider>
    </PortalProvider>
  ));

test('a link to the computer that could not be sent is not called sent', async () => {
  expectReports('FailedToSendUploadLinkForStatements');
  const { failing, hold, release, settled } = await startSession();
  failing.add('/webapp_upload_link/');
  renderWithNotices();
  await press('Upload from computer instead');
  expect(await screen.findByText(/The link couldn’t be sent/)).toBeTruthy();

  failing.clear();
  // The second request gets no answer until `release`, which opens a gap between the press and the
  // success.
  hold('/webapp_upload_link/');
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await press('Upload from computer instead');
  await act(settled);
  // The request is still open here. A screen that showed the sheet on the press, and not on the
  // answer, would fail at this line.
  expect(screen.queryByText(/A link was sent to/)).toBeNull();
  await act(async () => release());
  expect(await screen.findByText(/A link was sent to/)).toBeTruthy();
});

test('a refused delete and a refused submit say so, and leave the statements', async () => {
  expectReports('DeleteUploadedStatementFailed', 'SubmitUploadedStatementsFailed');
  const session = await startSession();
  await upload(session, 'march.pdf');
  const send = renderWithNotices();
  await screen.findByText('march.pdf');
  // From here on both the delete and the submit are refused, as both go to addresses under this
  // path.
  session.failing.add('/bank_statements/');
  await press('Delete march.pdf');
  await screen.findByText('The statement could not be deleted. Please try again.');
  await press('Submit');
  await screen.findByText('Your statements could not be submitted. Please try again.');
  // A refused submit must end before the navigation event, or the user would move on with nothing
  // submitted.
  expect(send).not.toHaveBeenCalled();
  // `statesOf` asks the same path, so the refusal is lifted before the backend is read.
  session.failing.clear();
  expect(await statesOf(session)).toEqual([['march.pdf', 'UPLOADED']]);
});

// One errored file and several give different button titles, while the heading passed on to the
// upload screen is the same for both. The second case mixes in a good file to show that it is left
// out.
test.each([
  [['error.pdf'], 'Upload another statement', ['Unable to fetch transactions']],
  [
    ['error.pdf', 'empty.pdf', 'good.pdf'],
    'Upload corrected statements',
    ['Unable to fetch transactions', 'Document has zero transactions'],
  ],
])('of %j the errored ones are listed', async (names, title, errors) => {
  const session = await startSession();
  const uploaded = await Promise.all(names.map((name) => upload(session, name)));
  const stmt_ids = uploaded.map(({ data }) => (data as UploadedStatement).id);
  await session.send('POST', '/bank_statements/submit/', { stmt_ids });
  session.pass(60_000);
  // Filling the store before rendering lets the assertions below look for the errors at once,
  // without waiting.
  await store.dispatch(fetchAllUploadedStatements() as never);

  const send = renderScreen('UploadStatementsErrored', UploadStatementsErrored);
  for (const error of errors) expect(screen.getByText(error)).toBeTruthy();
  expect(screen.queryByText('good.pdf')).toBeNull();
  await press(title);
  expect(send).toHaveBeenCalledWith('UPLOAD_STATEMENTS', {
    prevScreen: 'UploadStatementsErrored',
    heading: 'Upload corrected statements',
    subHeading: 'To fix all the errors',
  });
});
