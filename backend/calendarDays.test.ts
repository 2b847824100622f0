/*
 * Checks that the backend goes by the local calendar day: for tax deadlines, for the end of a year
 * and for fetching transactions. The first two tests keep one backend running and push its clock
 * forward through openAt. The others start a new backend for each visit, carry the state from one
 * to the next in a file, and compare the final list with that of a run with fewer visits.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { PendingAccountInfo } from '../src/contract/records/pendingAccounts';
import type { QtcResult } from '../src/contract/records/quarterlyTax';
import type { Transaction } from './domain/types';
import { KNOWN_USER } from './scenarios';
import { type Session, startBackend } from './testing';

const ESTIMATE =
  '/tax_engine/calc_income_tax_v3/?year=2026&qtc_flow_type=MANUAL_DEDUCTION&est_annual_biz_deductions=0';

/** The backend's clock shows this local time; in Greenwich it is the next day already. */
const openAt = async (start: string) => {
  let time = start;
  // The variable is read at each call, so moveTo changes the time of the running backend, and has
  // to do so before catchUp. Strings without an offset are read as local time.
  const backend = startBackend({ now: () => new Date(time).getTime() });
  const user = await backend.signIn(KNOWN_USER);
  return {
    user,
    moveTo: (next: string) => {
      time = next;
      backend.app.catchUp();
    },
  };
};

const answer = (user: Session, question_id: number, value: unknown) =>
  user.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id,
    answer: value,
    years: [2026],
  });

test('on the evening of a deadline its quarter can still be paid', async () => {
  const { user, moveTo } = await openAt('2026-04-15T18:30');
  const first = await user.get<QtcResult>(ESTIMATE);
  expect(first.quarter_info).toMatchObject({ number: 1, payment_deadline: '2026-04-15' });
  // They pay an hour later.
  await answer(user, 66, false);
  moveTo('2026-06-10T10:00');
  const second = await user.get<QtcResult>(ESTIMATE);
  expect(second.quarter_info).toMatchObject({ number: 2, payment_deadline: '2026-06-15' });
  // The answer went in on the evening of 15 April, before the clock moved, and the second quarter
  // then asks for the same amount as the first.
  expect(second.federal_quarterly_tax).toBe(first.federal_quarterly_tax);
});

test('a year ends at midnight', async () => {
  const { user, moveTo } = await openAt('2026-12-31T18:30');
  const setAside = await user.get<{ year: number; total_amount: number }>(
    '/tax_engine/set_aside_result/',
  );
  expect(setAside).toMatchObject({ year: 2026, total_amount: expect.any(Number) });
  expect(setAside.total_amount).toBeGreaterThan(0);

  const ofLastYear = () => user.get<Transaction[]>('/transaction/list_v2/?year=2025');
  const before = await ofLastYear();
  const { data } = await user.send<PendingAccountInfo>('POST', '/plaid_item/create_v2/', {
    public_token: 'x',
    institution: { institution_id: 'ins_1', name: 'A bank' },
    accounts: [{ name: 'Checking', mask: '9001', subtype: 'checking' }],
  });
  await user.send('POST', '/plaid_account/', { accounts: data.new_accounts });
  // Ten minutes let the new account's transactions arrive while it is still 2026; some of them
  // must fall into 2025.
  moveTo('2026-12-31T18:40');
  expect((await ofLastYear()).length).toBeGreaterThan(before.length);
});

describe('each day is fetched once', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmor-'));
  afterAll(() => rmSync(folder, { recursive: true }));

  const visitAt = async (state: string, ...times: string[]) => {
    let list: Transaction[] = [];
    for (const time of times) {
      const user = await startBackend({ state, now: () => new Date(time).getTime() }).signIn(
        KNOWN_USER,
      );
      list = await user.get<Transaction[]>('/transaction/list_v2/?year=2026');
    }
    // Ids are left out and sorting makes the order irrelevant, but a transaction fetched twice
    // still shows as two equal lines.
    return list.map((one) => `${one.txn_date} ${one.merchant_name} ${one.current_amount}`).sort();
  };

  /** As if the last visit, whose calendar showed another day, had been at this time. */
  const moveVisit = (state: string, time: string, isOlderVersion: boolean) => {
    const db = JSON.parse(readFileSync(state, 'utf8'));
    for (const user of db.users) {
      if (isOlderVersion) delete user.nextDays;
      for (const account of user.accounts)
        account.last_updated_at = new Date(time).getTime() / 1000;
    }
    writeFileSync(state, JSON.stringify(db));
  };

  test.each([
    // It went by the day in Greenwich.
    { after: 'an older version', calendar: '2026-04-16T01:30', time: '2026-04-15T18:30' },
    { after: 'a flight from Tokyo', calendar: '2026-04-16T10:30', time: '2026-04-15T18:30' },
    { after: 'a flight from Honolulu', calendar: '2026-04-14T23:30', time: '2026-04-15T02:30' },
  ])('after $after', async ({ after, calendar, time }) => {
    const [start, end] = ['2026-03-02T12:00', '2026-04-20T12:00'];
    const state = join(folder, `${after}.json`);
    await visitAt(state, start, calendar);
    moveVisit(state, time, after === 'an older version');
    // The run it is compared with has no visit in between and a file of its own, so a day skipped
    // or fetched twice makes the lists differ.
    expect(await visitAt(state, end)).toEqual(
      await visitAt(join(folder, `without ${after}.json`), start, end),
    );
  });

  test('also when the clocks change', async () => {
    // Where summer time begins on 8 March 2026, as in New York, that day has 23 hours: 24 hours
    // after its 00:30 it is 01:30 on the 9th. Visits on both sides of two midnights would show a
    // day lost or doubled.
    const nights = ['03-07T23:30', '03-08T00:30', '03-08T23:30', '03-09T00:30'];
    const times = ['2026-03-02T12:00', ...nights.map((time) => `2026-${time}`), '2026-03-12T12:00'];
    expect(await visitAt(join(folder, 'often.json'), ...times)).toEqual(
      await visitAt(join(folder, 'once.json'), times[0]!, times.at(-1)!),
    );
  });
});
