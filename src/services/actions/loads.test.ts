/*
 * Runs the loading thunks against the real store, with replies faked by answerRequests, and checks
 * both what was requested and what the store holds afterwards. Some thunks hand back a promise and
 * are simply awaited; others work in the background or through callbacks, so those tests wrap the
 * callback or let pending work run before they look. The recorded requests show when a load was
 * skipped or shared.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { UploadedStatement } from '@/contract/records/statements';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { fetchPlaidAccountInfo } from './accounts';
import { fetchHistoricalTxns } from './historicalTxns';
import { fetchPlaidLinkTokenIfNeeded, setPlaidLinkTokenFulFilled } from './linkToken';
import { onboardPlaidCardsAndStatements } from './onboardingCompletion';
import { fetchAndSetPublicToken } from './relinkTokens';
import { logoutUserAndSetInitialValues } from './session';
import { fetchSharableStoriesIfNeeded } from './sharableStories';
import { fetchAllUploadedStatements, setStatements } from './statements';

const { dispatch, getState } = store;

beforeEach(async () => {
  await persistor.restored;
  await setAuthToken('token-of-the-user');
});

/**
 * By default a Plaid account whose login needs a refresh; each test overrides only the fields it
 * is about. The cast lets the other fields of a LinkedAccount be left out.
 */
const account = (id: number, plaid_item_id: number, fields: object = {}) =>
  ({
    id,
    plaid_item_id,
    source: 'PLAID',
    plaid_institution: { institution_id: 'ins_1' },
    auth_refresh_needed: true,
    unlinked: false,
    ...fields,
  }) as LinkedAccount;

// Accounts 1 and 4 share login 10 and so one request. Login 20 fails, and the FINICITY account 3
// goes through fix_link. Account 5 with the dummy institution and account 6, which needs no
// refresh, ask for nothing, which leaves three requests.
test('one request per bank login brings the relink tokens; a failing one costs only its own', async () => {
  expectReports('FetchRelinkTokenFailed');
  const sent = answerRequests(({ url, data }) => {
    if (url.includes('fix_link')) return { data: { link: `fix-${data.insti_login_pk}` } };
    if (data.item_id === 20) return { status: 500 };
    return { data: { link_token: 'link', public_token: `public-${data.item_id}` } };
  });
  // The result comes through a callback, which the promise makes awaitable.
  const tokens = await new Promise((resolve) =>
    fetchAndSetPublicToken(
      [
        account(1, 10),
        account(2, 20),
        account(3, 30, { source: 'FINICITY', auth_refresh_needed: false, unlinked: true }),
        account(4, 10),
        account(5, 40, { plaid_institution: { institution_id: 'inst_vm_dummy_id' } }),
        account(6, 50, { auth_refresh_needed: false }),
      ],
      (ids, found) => resolve([ids, found]),
    ),
  );
  // The two lists belong together by position: ids 1 and 4 both carry the token of login 10.
  // Account 2 is missing from both.
  expect(tokens).toEqual([
    [1, 4, 3],
    ['public-10', 'public-10', 'fix-30'],
  ]);
  expect(sent).toHaveLength(3);
  expect(recordedCalls('crashReporting').at(-1)?.operation).toBe('captureException');
});

test('loaded accounts get their relink tokens', async () => {
  answerRequests(({ method }) =>
    method === 'GET' ? { data: [account(1, 10)] } : { data: { link_token: 'fresh' } },
  );
  await dispatch(fetchPlaidAccountInfo());
  // The tokens may reach the store after the thunk is done, so the test yields until the first one
  // is there.
  while (!getState().plaidAccountInfo.plaidAccounts[0]?.public_token) await Promise.resolve();
  expect(getState().plaidAccountInfo.plaidAccounts[0].public_token).toBe('fresh');
});

// The threshold is 30 minutes. The null row stores the text 'soon', an expiry that cannot be read
// and so counts as too short.
test.each([
  [29, 1],
  [31, 0],
  [null, 1],
])('with %p minutes of life left the link token is asked for %i times', async (left, calls) => {
  const sent = answerRequests(() => ({ status: 500 }));
  const expiration = left === null ? 'soon' : new Date(Date.now() + left * 60_000).toISOString();
  // Puts the status at succeeded, so that the expiry alone decides about a new request.
  dispatch(setPlaidLinkTokenFulFilled({ link_token: 'old', expiration }));
  dispatch(fetchPlaidLinkTokenIfNeeded());
  // The thunk returns nothing to wait for; by the next setImmediate the request has been recorded.
  await new Promise(setImmediate);
  expect(sent).toHaveLength(calls);
});

const stored: UploadedStatement[] = [
  { id: 1, name: 'a.pdf', status: 'SUBMITTED' },
  { id: 2, name: 'b.pdf', status: 'ERROR', error_code: 'NO_TXNS_FOUND' },
];

// The first row has new objects with equal fields, so the comparison must go by content. The
// others differ in status, error code, id or length, and each difference alone must replace the
// list.
test.each<[string, UploadedStatement[], boolean]>([
  ['the same list', stored.map((statement) => ({ ...statement })), false],
  ['another status', [{ ...stored[0], status: 'PARSED' }, stored[1]], true],
  ['another error', [stored[0], { ...stored[1], error_code: 'GENERIC_ERROR' }], true],
  ['another statement', [{ ...stored[0], id: 3 }, stored[1]], true],
  ['one less', [stored[0]], true],
])('a silent refresh that brings %s', async (_, data, isReplaced) => {
  answerRequests(() => ({ data }));
  dispatch(setStatements(stored));
  const before = getState().uploadStatements;
  await dispatch(fetchAllUploadedStatements(true));
  // Identity matters here: an unchanged slice object tells whoever watches the store that nothing
  // happened.
  expect(getState().uploadStatements === before).toBe(!isReplaced);
  expect(getState().uploadStatements.statements).toEqual(data);
});

// 202 arrives without an error, yet counts as failed because its counts are not ready; the partial
// 206 is accepted.
test.each([
  [200, 'succeeded'],
  [206, 'succeeded'],
  [202, 'failed'],
  [500, 'failed'],
])('the counts of the past expenses with status %i have %s', async (status, expected) => {
  answerRequests(() => ({ status, data: {} }));
  await dispatch(fetchHistoricalTxns());
  expect(getState().historicalTransactions.status).toBe(expected);
});

test('only finished accounts and statements are marked, and a failure marks none', async () => {
  // Account 1 alone qualifies: it is synced and explicitly not yet onboarded. Account 2 has no
  // such flag, and account 3 is not synced. Of the statements, 8 is parsed while 9 is only
  // uploaded.
  const plaidAccounts = [
    account(1, 10, { is_user_onboarding_complete: false, historical_txns_synced: true }),
    account(2, 10, { historical_txns_synced: true }),
    account(3, 10, { is_user_onboarding_complete: false, historical_txns_synced: false }),
  ];
  const statements: UploadedStatement[] = [
    { id: 8, name: 'a', status: 'PARSED', is_user_onboarding_complete: false },
    { id: 9, name: 'b', status: 'UPLOADED', is_user_onboarding_complete: false },
  ];
  dispatch(setStatements(statements));
  let status = 500;
  // Only the request for the statements depends on status. In the first run the one for the
  // account succeeds, and still no statement may be marked in the store.
  const sent = answerRequests(({ url }) => (url.includes('stmts') ? { status } : {}));
  const onSuccess = jest.fn();
  const onError = jest.fn();

  await dispatch(onboardPlaidCardsAndStatements({ plaidAccounts, statements, onSuccess, onError }));
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ response: expect.anything() }));
  expect(getState().uploadStatements.statements).toEqual(statements);

  status = 200;
  // Emptied in place, because later requests are added to the same array; the list below then
  // covers the second run alone.
  sent.length = 0;
  await dispatch(onboardPlaidCardsAndStatements({ plaidAccounts, statements, onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(sent.map(({ url, data }) => [url.split('/api')[1], data])).toEqual([
    ['/plaid_account/1/user_onboarding_complete/', undefined],
    ['/bank_statements/mark_stmts_onboarded/', { stmt_ids: [8] }],
  ]);
  expect(
    getState().uploadStatements.statements.map((one) => one.is_user_onboarding_complete),
  ).toEqual([true, false]);
});

test('after a log-out the next person has stories of their own, whatever was on its way', async () => {
  answerRequests(() => ({ data: { stories: [{ merchant_name: 'Circuit Corner' }] } }));
  // The request is still open when the log-out is dispatched, so its reply arrives for a user who
  // is gone and must not fill the reset store.
  dispatch(fetchSharableStoriesIfNeeded());
  dispatch(logoutUserAndSetInitialValues());
  await new Promise(setImmediate);
  expect(getState().sharableStories).toEqual({ status: 'idle', stories: [] });

  await setAuthToken('token-of-the-next-user');
  // The idle status left by the log-out lets this call load again, now for the next user.
  dispatch(fetchSharableStoriesIfNeeded());
  await new Promise(setImmediate);
  expect(getState().sharableStories.stories).toHaveLength(1);
});
