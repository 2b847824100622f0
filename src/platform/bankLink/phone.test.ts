/*
 * Drives the bank link through its public functions, with the package that shows the real sheet
 * replaced by mocks. `open` starts a link and gives back the configuration passed to
 * `createPlaidLinkSession`, so that a test can call its `onSuccess`, `onExit` and `onEvent` as the
 * package would. The link's state lives in modules and outlasts a test, so each test ends with a
 * dismissal.
 */
import type { LinkTokenConfiguration } from 'react-native-plaid-link-sdk';
import { PlaidLinkConfig } from '@/constants/buildConfig';
import { dismissBankLink, openBankLink, subscribeToBankLinkEvents } from '.';

const mockOpen = jest.fn(async () => {});
const mockCreate = jest.fn();
jest.mock('react-native-plaid-link-sdk', () => ({
  // Wrapped in a function because Jest lifts this mock above the imports: the factory can run
  // before `mockCreate` has its value, which is then read at the call.
  createPlaidLinkSession: (given: LinkTokenConfiguration) => mockCreate(given),
}));

const metadata = { status: '', linkSessionId: 's1', requestId: 'r1', metadataJson: '{}' };
const bank = { id: 'ins_56', name: 'Chase' };
/**
 * `setImmediate` fires after the promise callbacks that are already queued, so awaiting this lets
 * the creation and opening of a session play out.
 */
const soon = () => new Promise(setImmediate);

const open = async () => {
  const answers = { onSuccess: jest.fn(), onExit: jest.fn() };
  openBankLink({ token: 'link-1', ...answers });
  await soon();
  const sheet = mockCreate.mock.lastCall?.[0];
  return { ...answers, sheet };
};

beforeEach(() => {
  jest.clearAllMocks();
  mockCreate.mockResolvedValue({ open: mockOpen });
  // With `env` set, `openBankLink` takes the aggregator's sheet and not the local one.
  jest.replaceProperty(PlaidLinkConfig, 'env', 'sandbox');
});
afterEach(() => {
  // Comes before the mocks are restored: `env` still has its replaced value here, so the dismissal
  // reaches the sheet that the test opened.
  dismissBankLink();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a finished link brings the token and the accounts; its events hold no digits of them', async () => {
  const heard = jest.fn();
  const stop = subscribeToBankLinkEvents(heard);
  const { sheet, onSuccess, onExit } = await open();
  expect(sheet.token).toBe('link-1');
  expect(mockOpen).toHaveBeenCalledTimes(1);

  const details = { institutionId: 'ins_56', accountNumberMask: '1111', errorCode: '' };
  // `errorCode` is dropped for being empty, `accountNumberMask` and `metadataJson` for not being
  // on the list of reported names.
  sheet.onEvent({ eventName: 'SELECT_ACCOUNT', metadata: { ...metadata, ...details } });
  const account = { id: 'a', name: 'Checking', mask: '1111', type: 'depository' };
  const accounts = [{ ...account, subtype: 'checking' }];
  sheet.onSuccess({
    publicToken: 'public-1',
    metadata: { ...metadata, institution: bank, accounts },
  });
  // Comes after `onSuccess` on purpose: success must not cut off the events that follow it.
  sheet.onEvent({ eventName: 'HANDOFF', metadata });
  stop();
  expect(heard.mock.calls).toEqual([
    [
      {
        eventName: 'SELECT_ACCOUNT',
        metadata: { institutionId: 'ins_56', linkSessionId: 's1', requestId: 'r1' },
      },
    ],
    [{ eventName: 'HANDOFF', metadata: { linkSessionId: 's1', requestId: 'r1' } }],
  ]);
  expect(onSuccess.mock.calls).toEqual([
    [{ publicToken: 'public-1', metadata: { linkSessionId: 's1', institution: bank, accounts } }],
  ]);
  expect(onExit).not.toHaveBeenCalled();
});

// What is missing comes from the phones as an empty record or text.
const refusal = { errorCode: 'ITEM_LOCKED', errorType: 'ITEM_ERROR', errorMessage: 'Locked' };
// Without an `errorCode`, the empty record becomes a null error, and the empty text a null
// institution. The failed case keeps three error fields and loses `displayMessage` and
// `errorJson`.
test.each([
  ['closed', {}, '', null, null],
  ['failed', { ...refusal, displayMessage: '', errorJson: '{}' }, bank, refusal, bank],
])('a %s link says why it ended', async (_, error, institution, expected, expectedBank) => {
  const { sheet, onExit } = await open();
  sheet.onExit({ error, metadata: { ...metadata, institution } });
  expect(onExit.mock.calls).toEqual([
    [
      {
        error: expected,
        metadata: { status: '', institution: expectedBank, linkSessionId: 's1' },
      },
    ],
  ]);
});

test('a token that is refused or never loads ends the link, and asks for a new token', async () => {
  const unusable = [
    [
      {
        error: expect.objectContaining({ errorCode: 'INVALID_LINK_TOKEN' }),
        metadata: expect.anything(),
      },
    ],
  ];
  mockCreate.mockRejectedValueOnce(new Error('LINK_SESSION_CREATE_ERROR'));
  expect((await open()).onExit.mock.calls).toEqual(unusable);

  // `soon` waits on `setImmediate`, so that one stays real; faked, it would leave `open` hanging.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  let load = (_session: object) => {};
  mockCreate.mockReturnValueOnce(
    new Promise((resolve) => {
      load = resolve;
    }),
  );
  const { onExit } = await open();
  // The session is still loading after a minute, and by then the link must have ended. Loading it
  // afterwards must neither open the sheet nor call `onExit` a second time.
  await jest.advanceTimersByTimeAsync(60_000);
  load({ open: mockOpen });
  await soon();
  expect(onExit.mock.calls).toEqual(unusable);
  expect(mockOpen).not.toHaveBeenCalled();
});

test('a sheet that the app has left only counts when it brings a bank', async () => {
  const heard = jest.fn();
  const stop = subscribeToBankLinkEvents(heard);
  const { sheet, onSuccess, onExit } = await open();
  dismissBankLink();
  sheet.onEvent({ eventName: 'EXIT', metadata });
  sheet.onExit({ error: {}, metadata });
  expect(heard).not.toHaveBeenCalled();
  expect(onExit).not.toHaveBeenCalled();

  const next = await open();
  dismissBankLink();
  // Unlike the late exit above, a late success still reaches its own request, since it carries a
  // token for a bank that was linked. The first request hears nothing of it.
  next.sheet.onSuccess({
    publicToken: 'public-1',
    metadata: { ...metadata, institution: bank, accounts: [] },
  });
  stop();
  expect(next.onSuccess).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a sheet that the app leaves before it has loaded never opens', async () => {
  let load = (_session: object) => {};
  mockCreate.mockReturnValueOnce(
    new Promise((resolve) => {
      load = resolve;
    }),
  );
  const { onExit } = await open();
  dismissBankLink();
  load({ open: mockOpen });
  await soon();
  expect(mockOpen).not.toHaveBeenCalled();

  // Opened and dismissed in the same turn, the second link doesn't even create a session: the one
  // call counted below belongs to the first.
  openBankLink({ token: 'link-2', onSuccess: jest.fn(), onExit });
  dismissBankLink();
  await soon();
  expect(mockCreate).toHaveBeenCalledTimes(1);
  expect(onExit).not.toHaveBeenCalled();
});
