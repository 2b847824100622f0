/*
 * Checks what a backend keeps in its state file, by starting a second backend in the same process
 * on the file of the first, as a restart would. Some tests let requests fill the file; others
 * write it by hand in an older or broken shape and look at what the next start makes of it. The
 * clock stands until `pass` moves it, so work that is due later happens when a test wants it. A
 * fresh temporary folder for each test keeps their files apart.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TODAY } from '../scripts/jest/today';
import type { Transaction } from './domain/types';
import { KNOWN_USER } from './scenarios';
import { startBackend } from './testing';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'velmor-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

it('keeps accounts and sessions over a restart', async () => {
  // The folder `deep` does not exist yet, so the backend has to create it before it can save.
  const state = join(folder, 'deep', 'state.json');
  const first = startBackend({ state, scenario: 'new-user' });
  const ann = await first.signIn('ann@velmor.test');
  await ann.send('POST', '/levels_completed/', { level: 'EnterName' });

  // Nothing else is written: the process may be killed after any answer.
  const second = startBackend({ state, scenario: 'new-user' });
  // The session's headers come from the first backend, so an answer here proves that the token was
  // stored as well as the level.
  const answer = await second.call('GET', '/levels_completed/get_levels/', undefined, ann.headers);
  expect(answer.data).toEqual(['EnterName']);
  // A temporary file left over from saving would show up in this list.
  expect(readdirSync(join(folder, 'deep'))).toEqual(['state.json']);
});

it('keeps nothing of a deleted account', async () => {
  const state = join(folder, 'state.json');
  const saved = () => readFileSync(state, 'utf8');
  const { app, signIn } = startBackend({ state });
  const ann = await signIn('ann@velmor.test');
  const demo = await signIn(KNOWN_USER);
  // The booking brings in the address with a capital D, a second place where the file holds it and
  // in another spelling.
  await app.request(`/scheduling/booked?time=${TODAY + 1e6}&email=Demo@velmor.test&invitee=a`);
  expect(saved()).toContain('Demo@velmor.test');

  const path = `/users/${demo.id}/delete_user_data/`;
  // A session may delete its own account but not another one: the same path gives 403 to one user
  // and 204 to the other.
  expect((await ann.send('DELETE', path)).status).toBe(403);
  expect((await demo.send('DELETE', path)).status).toBe(204);
  expect(saved()).toContain('ann@velmor.test');
  // The match ignores case because the booking stored the address with a capital letter.
  expect(saved()).not.toMatch(/demo@|Moreno/i);
  expect((await demo.send('GET', '/users/')).status).toBe(401);

  // The greeting of the next start names it.
  const restarted = await startBackend({ state }).signIn(KNOWN_USER);
  // Signing in after the restart gives an account with a new id and with transactions, so it was
  // set up afresh and not brought back from the file.
  expect(restarted.id).not.toBe(demo.id);
  expect(await restarted.get('/transaction/list_v2/')).not.toEqual([]);
});

it('adds once what is sent twice, also at the same time or after a restart', async () => {
  const state = join(folder, 'state.json');
  const first = await startBackend({ state }).signIn(KNOWN_USER);
  const reminder = {
    amount_received_from: 'Ann',
    amount_to_receive: 900,
    expected_date: '2026-07-01',
  };
  const path = '/earning_tracker/create_reminder/';
  // The key in the header tells a repeated form from a new one; the body is the same for both keys
  // below.
  const create = (session: typeof first, form: string, body: object = reminder) =>
    session.send('POST', path, body, { 'idempotency-key': form });

  // A refused request must not use up its key: `form 1` is sent again right after this with a
  // proper body and has to succeed.
  expect((await create(first, 'form 1', {})).status).toBe(400);
  // Both requests are under way before either is awaited, so the second cannot count on a finished
  // answer to the first.
  const answers = await Promise.all([create(first, 'form 1'), create(first, 'form 1')]);
  const second = await startBackend({ state }).signIn(KNOWN_USER);
  answers.push(await create(second, 'form 1'));
  expect(answers.map(({ status, data }) => ({ status, data }))).toEqual(
    Array(3).fill({ status: 201, data: { ...reminder, id: expect.any(Number), status: 'ACTIVE' } }),
  );
  // The same body under a new key is a new reminder. The answers above match their ids just as
  // numbers, so it is the count of two below that proves that three requests with `form 1` added
  // one reminder.
  await create(second, 'form 2');
  const { reminders } = await second.get<{ reminders: { id: number }[] }>(
    '/earning_tracker/get_reminders/',
  );
  expect(new Set(reminders.map(({ id }) => id)).size).toBe(2);
  expect(reminders).toHaveLength(2);
});

/** What a backend of the first version saved while it was still busy. */
const FIRST_VERSION = {
  version: 1,
  nextId: 1009,
  sessions: { token: 1001 },
  users: [
    {
      record: { id: 1001, first_name: 'Ann', email: 'ann@velmor.test' },
      channel_id: null,
      experiment_buckets: {},
      levels: ['EnterName'],
      screensVisited: [],
      possibleCompleteCount: 0,
      taxAnswers: {},
      items: [],
      accounts: [
        {
          id: 1003,
          name: 'Everyday Checking',
          plaid_institution: { institution_id: 'inst_vm_dummy_id', name: 'Velmor Demo Bank' },
          mask: '4821',
          subtype: 'checking',
          historical_txns_synced: false,
          linkedAt: Date.parse('2026-06-15T12:00:00Z'),
          syncDueAt: Date.parse('2026-06-15T12:00:04Z'),
        },
      ],
      pending: null,
      statements: [
        {
          id: 1006,
          name: 'march.pdf',
          status: 'SUBMITTED',
          parseDueAt: Date.parse('2026-06-15T12:00:06Z'),
        },
      ],
      transactions: [],
      transactionsUpdatedAt: 0,
      lastUserChange: null,
      csvDueAt: null,
      cpaQuestions: [
        {
          id: 1008,
          query: 'Is my desk deductible?',
          app_year: 2026,
          type: 'GENERAL',
          txn_ids: null,
          status: 'AWAITING_RESPONSE',
          created_at: '2026-06-15T12:00:00.000Z',
          messages: [],
        },
      ],
    },
  ],
};

/**
 * Starts a backend on a file with the given content. Nobody signs in: the header carries the word
 * `token`, which `sessions` in the stored content maps to user 1001.
 */
const start = (content: object) => {
  const state = join(folder, 'state.json');
  writeFileSync(state, JSON.stringify(content));
  const backend = startBackend({ state });
  const headers = { authorization: 'Token token' };
  return { ...backend, get: (path: string) => backend.call('GET', path, undefined, headers) };
};

it('gives what was answered before its effect, and leaves a share that somebody had set', async () => {
  const state = join(folder, 'state.json');
  const { app } = startBackend({ state });
  // Makes sure that the file is written before it is read and changed below.
  app.flush();
  const stored = JSON.parse(readFileSync(state, 'utf8'));
  const [user] = stored.users;
  // Without these fields the user looks like one stored before they existed, so the next start has
  // to manage without them.
  for (const field of ['sharesByHand', 'loanInterests']) delete user[field];
  // An office of 100 in a home of 1000 is a share of 10 percent, which the rent has to show below
  // although this answer was put straight into the file.
  user.taxAnswers[2026][24] = { home_area: 1000, office_area: 100 };
  const bills = user.transactions.filter(
    (one: Transaction) => one.irs_category === 'Phone' && one.txn_date.startsWith('2026'),
  );
  // One phone bill gets a share that differs from the others. With `sharesByHand` gone, nothing
  // but this value tells that somebody had set it.
  bills[0].biz_usage_pct = 35;
  writeFileSync(state, JSON.stringify(stored));

  const demo = await startBackend({ state }).signIn(KNOWN_USER);
  await demo.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id: 25,
    answer: 50,
    years: [2026],
  });
  const list = await demo.get<Transaction[]>('/transaction/list_v2/?year=2026');
  const sharesOf = (category: string) => [
    ...new Set(
      list
        .filter(({ irs_category }) => irs_category === category)
        .map(({ biz_usage_pct }) => biz_usage_pct),
    ),
  ];
  expect(sharesOf('Rent')).toEqual([10]);
  // The answer of 50 reaches the other phone bills, while the changed one keeps its 35.
  expect(sharesOf('Phone').sort()).toEqual([35, 50]);
});

it('finishes what an earlier version had begun', async () => {
  // The stored account and statement carry due times of their own, 4 and 6 seconds after noon, and
  // the question has none. All three have to be finished after the 10 seconds below.
  const { get, pass } = start(FIRST_VERSION);
  // The 202 shows that the work is still open after the start, so the results below come from
  // moving the clock.
  expect((await get('/users/historical_txns_status/')).status).toBe(202);
  pass(10_000);
  expect(await get('/users/historical_txns_status/')).toMatchObject({
    status: 200,
    data: { total_expenses: { 2025: expect.any(Number), 2026: expect.any(Number) } },
  });
  expect((await get('/plaid_account/')).data).toMatchObject([
    { id: 1003, historical_txns_synced: true },
  ]);
  expect((await get('/bank_statements/')).data).toMatchObject([{ id: 1006, status: 'PARSED' }]);
  expect((await get('/cpa_question/list_questions/')).data).toMatchObject([{ status: 'UNREAD' }]);
});

it('gives users from before a feature existed its initial state', async () => {
  const { record } = FIRST_VERSION.users[0]!;
  // Keeps nothing of the user but `record`, so each list, answer and date that the paths below
  // need has to be filled in on loading.
  const { get } = start({ ...FIRST_VERSION, version: 2, users: [{ record }] });
  for (const path of [
    '/users/historical_txns_status/',
    '/transaction/list_v2/',
    '/levels_completed/get_levels/',
    '/plaid_item/pending_accounts_info/',
    '/recomm_engine/get_recommendations/',
    '/earning_tracker/get_reminders/',
    '/mortgages/',
    '/cpa_question/list_questions/',
    '/tax_engine/get_tax_profile_v2/',
  ]) {
    // The path stands beside the status so that a failure names the request that caused it.
    expect([path, (await get(path)).status]).toEqual([path, 200]);
  }
});

// The first content is no valid JSON. The second one parses, but its `users` is an object where a
// list belongs, so parsing alone does not reveal it.
it.each([
  ['half a file', '{"version":1,"users":['],
  ['a file of another kind', '{"version":1,"users":{}}'],
])('sets %s aside instead of overwriting it', (_, content) => {
  const state = join(folder, 'state.json');
  writeFileSync(state, content);
  // The start fails loudly instead of going on with an empty state, which would look like lost
  // accounts.
  expect(() => startBackend({ state })).toThrow(/could not be read/);
  const [aside, ...others] = readdirSync(folder);
  // The renamed file is alone in the folder, so the failed start wrote no new state beside it.
  expect(others).toEqual([]);
  expect(aside).toMatch(/^state\.json\.broken-/);
  expect(readFileSync(join(folder, aside!), 'utf8')).toBe(content);
  // The next start finds no `state.json` any more and begins afresh.
  expect(() => startBackend({ state })).not.toThrow();
});
