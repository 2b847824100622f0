/*
 * Drives the account and statement endpoints through a signed-in session on a backend that each
 * test starts for itself. Time moves on by pass, in milliseconds, so the tests step from a link
 * that has just been made to its finished history. The usual path is to link a bank, save the
 * accounts it offered, let time pass, then read the status or the lists again. Tests of expired or
 * cut-off logins start from the expired-bank scenario, the others from a user who links everything
 * in the test itself.
 */
import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { PendingAccountInfo } from '../../../src/contract/records/pendingAccounts';
import type { UploadedStatement } from '../../../src/contract/records/statements';
import type { Transaction } from '../../domain/types';
import { KNOWN_USER } from '../../scenarios';
import { type Session, startBackend } from '../../testing';

interface Counts {
  total_expenses: Record<string, number>;
}

/**
 * Adds up the counts of all years, so { 2025: 30, 2026: 25 } gives 55, and no years at all give 0.
 */
const expenses = ({ total_expenses }: Counts) =>
  Object.values(total_expenses).reduce((sum, count) => sum + count, 0);

const status = (user: Session) => user.send<Counts>('GET', '/users/historical_txns_status/');
/**
 * The add_pending flag comes after the body, so a body cannot switch it off. Without a source the
 * last argument is an empty object, which leaves the choice to the backend.
 */
const link = (user: Session, body: object, source?: string) =>
  user.send<PendingAccountInfo>(
    'POST',
    '/plaid_item/create_v2/',
    { ...body, add_pending: true },
    source ? { source } : {},
  );

/**
 * The mask 9001 is in none of the seeded accounts, so at a bank the user already has it still
 * counts as a new account. The name is the same for every bank; the tests tell banks apart by
 * institution_id.
 */
const bankLink = (institution_id: string, subtype = 'checking') => ({
  public_token: 'x',
  institution: { institution_id, name: 'A bank' },
  accounts: [{ id: 'a', name: 'Checking', mask: '9001', subtype }],
});

it('links the demo bank, and finds the expenses account by account', async () => {
  const { signIn, pass } = startBackend({ speed: 1 });
  const user = await signIn('ann@velmor.test');
  // Before any link there is nothing to wait for: the status is 200 at once, with a count of zero.
  expect(await status(user)).toMatchObject({ status: 200, data: { total_expenses: { 2026: 0 } } });

  const { data: offered } = await link(user, {}, 'VM_DUMMY');
  expect(offered.institution.institution_id).toBe('inst_vm_dummy_id');
  // The offer must be stored as well as returned, because saving the accounts later looks their
  // ids up in it.
  expect(await user.get('/plaid_item/pending_accounts_info/')).toEqual(offered);

  const accounts = offered.new_accounts.map((one) => ({ ...one, card_usage_type: 'BU' }));
  const { data } = await user.send<{ accounts: LinkedAccount[] }>('POST', '/plaid_account/', {
    accounts,
  });
  expect(data.accounts).toMatchObject([
    { card_usage_type: 'BU', historical_txns_synced: false, unlinked: false },
    { historical_txns_synced: false },
  ]);
  // Saving uses up the offer, so a second read finds no accounts left to choose.
  expect(await user.get('/plaid_item/pending_accounts_info/')).toMatchObject({ new_accounts: [] });

  // The status goes from 202 with nothing ready, to 206 when a part has arrived, to 200 when all
  // of it has. Two steps of five seconds at speed 1 land on the second and the third.
  expect((await status(user)).status).toBe(202);
  pass(5_000);
  const partial = await status(user);
  expect(partial.status).toBe(206);
  pass(5_000);
  const complete = await status(user);
  expect(complete.status).toBe(200);
  expect(expenses(partial.data)).toBeGreaterThan(50);
  // Comparing the two counts shows that the second account added its own expenses, and that 206
  // did not already hold everything.
  expect(expenses(complete.data)).toBeGreaterThan(expenses(partial.data));
  const synced = await user.get<LinkedAccount[]>('/plaid_account/');
  expect(synced.every((account) => account.historical_txns_synced)).toBe(true);
  expect(synced[0]).not.toHaveProperty('syncDueAt');
});

// The first three banks refuse by their entry in BANKS, whatever the account. The last two rows
// use one ordinary bank, so there the subtype alone decides: 401k is not supported, checking is.
it.each([
  ['ins_test_linked', 'checking', 'ALL_ACCOUNTS_ALREADY_LINKED'],
  ['ins_test_none', 'checking', 'INTERESTED_ACCOUNTS_DONT_EXIST'],
  ['ins_test_expired', 'checking', 'FOUND_EXPIRED_PLAID_ITEM'],
  ['ins_5', '401k', 'INTERESTED_ACCOUNTS_DONT_EXIST'],
  ['ins_5', 'checking', undefined],
])('answers a link of %s with a %s account', async (bank, subtype, code) => {
  const user = await startBackend().signIn('ann@velmor.test');
  const { data } = await link(user, bankLink(bank, subtype));
  expect(data.more_info.error_code).toBe(code);
  expect(data.new_accounts).toHaveLength(code ? 0 : 1);
});

it('finds too few expenses in the accounts of the bank made for that', async () => {
  const { signIn, pass } = startBackend();
  const user = await signIn('ann@velmor.test');
  // Three different masks make three new accounts, since accounts of one bank are told apart by
  // mask. The ids given here are replaced by the backend's own.
  const accounts = ['4288', '8656', '2424'].map((mask) => ({
    id: mask,
    name: 'Card',
    mask,
    subtype: 'credit card',
  }));
  const { data } = await link(user, { ...bankLink('ins_test_few'), accounts });
  await user.send('POST', '/plaid_account/', { accounts: data.new_accounts });
  pass(1_000);
  const answer = await status(user);
  expect(answer.status).toBe(200);
  expect(expenses(answer.data)).toBeGreaterThan(0);
  expect(expenses(answer.data)).toBeLessThan(50);
});

it('gives a token that lasts and names the login to repair, and repairs it', async () => {
  const { signIn } = startBackend({ scenario: 'expired-bank' });
  const user = await signIn(KNOWN_USER);
  const expired = (await user.get<LinkedAccount[]>('/plaid_account/')).find(
    (account) => account.auth_refresh_needed,
  )!;
  const { data: token } = await user.send<{ link_token: string; expiration: string }>(
    'POST',
    '/plaid_item/create_link_token/',
    { platform: 'ios', item_id: expired.plaid_item_id },
  );
  // The token is a fixed prefix followed by URL-encoded JSON, so it can be read back without
  // asking the backend.
  const purpose = JSON.parse(decodeURIComponent(token.link_token.replace('link-local-', '')));
  expect(purpose).toMatchObject({
    institution: { institution_id: expired.plaid_institution.institution_id },
    accounts: [{ id: String(expired.id) }],
  });
  // The lifetime must exceed 30 minutes, counted from the scenario's date and not from the real
  // clock.
  expect(Date.parse(token.expiration) - Date.parse('2026-06-15T12:00:00Z')).toBeGreaterThan(
    1_800_000,
  );
  const path = `/plaid_item/${expired.plaid_item_id}/create_accounts/`;
  const { data: relinked } = await user.send('POST', path, [expired]);
  // The same id shows that the account was renewed in place and not linked a second time.
  expect(relinked).toMatchObject([{ id: expired.id, auth_refresh_needed: false }]);
});

it('finds an expired login at the test bank each time, with accounts to renew', async () => {
  const user = await startBackend().signIn('ann@velmor.test');
  const masks = async () => {
    const accounts = await user.get<LinkedAccount[]>('/plaid_account/');
    return accounts.filter((one) => one.auth_refresh_needed).map(({ mask }) => mask);
  };
  // The first round has to create the expired account, the second finds it there and must expire
  // it again. One mask in both rounds shows that no duplicate was added.
  for (const _ of [1, 2]) {
    const { data } = await link(user, bankLink('ins_test_expired'));
    expect(await masks()).toEqual(['9001']);
    const [itemId] = data.more_info.plaid_item_ids!;
    const accounts = await user.get<LinkedAccount[]>('/plaid_account/');
    await user.send('POST', `/plaid_item/${itemId}/create_accounts/`, accounts);
    expect(await masks()).toEqual([]);
  }
});

it('offers the accounts found beside an expired login once that is renewed', async () => {
  const user = await startBackend({ scenario: 'expired-bank' }).signIn(KNOWN_USER);
  // The seeded account at this bank has mask 1177 and is expired, so the answer carries both an
  // error code and a new account, 9001.
  const { data } = await link(user, bankLink('ins_4'));
  expect(data.more_info.error_code).toBe('FOUND_EXPIRED_PLAID_ITEM');
  const accounts = await user.get<LinkedAccount[]>('/plaid_account/');
  const [itemId] = data.more_info.plaid_item_ids!;
  await user.send('POST', `/plaid_item/${itemId}/create_accounts/`, accounts);
  // Renewing the login must leave 9001 on offer.
  expect(await user.get('/plaid_item/pending_accounts_info/')).toMatchObject({
    new_accounts: [{ mask: '9001' }],
    more_info: {},
  });
});

it('reads submitted statements, and fails those whose name says so', async () => {
  const { app, signIn, pass } = startBackend({ speed: 1 });
  const user = await signIn('ann@velmor.test');
  const ids: number[] = [];
  for (const filename of ['march.pdf', 'error.pdf']) {
    const { data: target } = await user.send<{
      url: string;
      fields: Record<string, string>;
      s3_key: string;
    }>('POST', '/bank_statements/gen_upload_link/', { filename });
    const form = new URLSearchParams({ ...target.fields, file: 'content' });
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    // The upload goes straight to the app with the form fields from the link, not through the
    // session.
    const upload = await app.request(target.url, { method: 'POST', headers, body: `${form}` });
    expect(upload.status).toBe(204);
    const { data } = await user.send<UploadedStatement>('POST', '/bank_statements/', {
      filename,
      s3_key: target.s3_key,
    });
    ids.push(data.id);
  }
  await user.send('POST', '/bank_statements/submit/', { stmt_ids: ids });
  expect(await user.get('/bank_statements/')).toMatchObject([
    { status: 'SUBMITTED' },
    { status: 'SUBMITTED' },
  ]);
  // Submitted statements hold the status at 202, just as accounts do whose history is still
  // coming.
  expect((await status(user)).status).toBe(202);
  pass(10_000);
  expect(await user.get('/bank_statements/')).toMatchObject([
    { name: 'march.pdf', status: 'PARSED' },
    { name: 'error.pdf', status: 'ERROR', error_code: 'GENERIC_ERROR' },
  ]);
  expect(expenses((await status(user)).data)).toBeGreaterThanOrEqual(50);
});

it('has trouble with a bank until the day that was promised', async () => {
  const { signIn, pass } = startBackend({ scenario: 'expired-bank' });
  const user = await signIn(KNOWN_USER);
  const inTrouble = async () =>
    (await user.get<LinkedAccount[]>('/plaid_account/'))
      .filter(({ plaid_institution }) => plaid_institution.is_problematic)
      .map(({ plaid_institution }) => plaid_institution.name);
  expect(await inTrouble()).toEqual(['Wells Fargo']);
  pass(5 * 86_400_000);
  // After exactly five days the promised day has come but still counts as trouble; it ends a day
  // later.
  expect(await inTrouble()).toEqual(['Wells Fargo']);
  pass(86_400_000);
  expect(await inTrouble()).toEqual([]);
});

it('brings the days since the last visit, each once and none of banks that are cut off', async () => {
  const { signIn, pass } = startBackend({ scenario: 'expired-bank' });
  const user = await signIn(KNOWN_USER);
  const list = () => user.get<Transaction[]>('/transaction/list_v2/?year=2026');
  const DAY = 86_400_000;
  const before = await list();
  // This is 9.6 hours, which from noon ends at 21:36 on the same date, so no new day is due.
  pass(0.4 * DAY);
  expect(await list()).toHaveLength(before.length);
  // Listing after each step makes several visits of different length. Together with the 0.4 they
  // cover 61.4 days, from 15 June to 15 August.
  for (const days of [3, 8, 50]) {
    pass(days * DAY);
    await list();
  }
  const known = new Set(before.map(({ id }) => id));
  const added = (await list()).filter(({ id }) => !known.has(id));

  const days = added.map(({ txn_date }) => txn_date).sort();
  // The first new day is the starting day itself. The last may fall a few days short of the end,
  // as not every day needs a transaction.
  expect([days[0], days.at(-1)]).toEqual(['2026-06-15', expect.stringMatching(/^2026-08-1[0-5]$/)]);
  const bills = added.filter(({ merchant_name }) => merchant_name === 'Clearwave Mobile');
  // Both bills fall within the last step of 50 days, so one long absence must yield each monthly
  // bill once.
  expect(bills.map(({ txn_date }) => txn_date).sort()).toEqual(['2026-07-08', '2026-08-08']);
  const accounts = await user.get<LinkedAccount[]>('/plaid_account/');
  const cutOff = accounts.filter((one) => one.unlinked || one.auth_refresh_needed);
  for (const { id } of cutOff)
    expect(added.filter(({ plaid_account_id }) => plaid_account_id === id)).toEqual([]);
});
