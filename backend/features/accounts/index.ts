import type {
  CardUsageType,
  LinkedAccount,
  LinkedInstitution,
} from '../../../src/contract/records/linkedAccount';
import type { PendingAccountInfo } from '../../../src/contract/records/pendingAccounts';
import type { Backend } from '../../backend';
import { type Call, type ContractRouter, readBody } from '../../contract';
import { describeGap, gapOf } from '../../domain/missingStatements';
import { toDay, touchTransactions } from '../../domain/transactions';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { pause, text, yearOf } from '../../http';
import { fetchNewDays, resetAccount } from './fetching';
import { BANKS } from './institutions';
import {
  balanceOf,
  demoLink,
  emptyPending,
  finicityLink,
  linkBank,
  loginAskedFor,
  type OfferedAccount,
  saveAccounts,
} from './linking';
import { logoOf, withLogo } from './logos';
import { seedAccounts } from './seed';
import { linksOf } from './state';

const BALANCE_DELAY = 1_500;
const TOKEN_LIFE = 4 * 3_600_000;
const USE_TYPES = ['PL_BU', 'BU', 'PL'];

const records = (value: unknown): Record<string, unknown>[] =>
  Array.isArray(value) ? value.filter((entry) => typeof entry === 'object' && entry !== null) : [];

const useType = (value: unknown, fallback: CardUsageType = 'PL_BU') =>
  USE_TYPES.includes(value as string) ? (value as CardUsageType) : fallback;

/** Trouble with a bank ends as promised. */
const asOf = (today: string, bank: LinkedInstitution): LinkedInstitution =>
  bank.date_of_resolution && bank.date_of_resolution < today
    ? { ...bank, is_problematic: false }
    : bank;

const describePending = (pending: PendingAccountInfo): PendingAccountInfo => ({
  ...pending,
  institution: withLogo(pending.institution),
});

const routes = (router: ContractRouter, backend: Backend) => {
  const { store, now, wait, log } = backend;

  const describeAccount = (account: LinkedAccount): LinkedAccount => ({
    ...account,
    plaid_institution: withLogo(asOf(toDay(now()), account.plaid_institution)),
  });

  /**
   * The token says what the link is for, so that the local bank window can act on it:
   * "link-local-" and the URL-encoded JSON of the request with the item's bank and accounts.
   */
  router.post('/plaid_item/create_link_token/', async (c) => {
    const user = c.get('user');
    const { platform: _, ...request } = await readBody(c);
    const itemId = Number(request.item_id);
    const item = linksOf(user).items.find(({ id }) => id === itemId);
    if (request.item_id !== undefined && !item) return c.json({ detail: 'No such login.' }, 404);
    const accounts = user.accounts
      .filter(({ plaid_item_id }) => plaid_item_id === itemId)
      .map(({ id, name, mask, subtype }) => ({ id: String(id), name, mask, subtype }));
    const named = BANKS.find((bank) => bank.customization === request.plaid_customization_name);
    const institution =
      item?.institution ?? (named && { institution_id: named.institution_id, name: named.name });
    const login = institution && loginAskedFor(user, institution, item);
    const purpose = { ...request, institution, login, ...(item && { accounts }) };
    return c.json({
      link_token: `link-local-${encodeURIComponent(JSON.stringify(purpose))}`,
      expiration: new Date(now() + TOKEN_LIFE).toISOString(),
    });
  });

  router.post('/plaid_item/create_v2/', async (c) => {
    const user = c.get('user');
    const body = await readBody(c);
    const source = c.req.header('source');
    const bank = (body.institution ?? {}) as Record<string, unknown>;
    const offered: OfferedAccount[] = records(body.accounts).map((account) => ({
      name: text(account.name) || 'Account',
      mask: text(account.mask) || '0000',
      subtype: text(account.subtype) || 'checking',
    }));
    let link = source === 'FINICITY' ? finicityLink() : demoLink();
    if (source !== 'VM_DUMMY' && source !== 'FINICITY') {
      if (!text(bank.institution_id)) return c.json({ detail: 'institution is missing.' }, 400);
      const institution = { institution_id: text(bank.institution_id), name: text(bank.name) };
      // The public token ends with the number that the link token named.
      const login = Number(/-login-(\d+)$/.exec(text(body.public_token))?.[1] ?? 0);
      link = { institution, source: 'PLAID', offered, login };
    }
    const onlyMortgages = body.account_filter === 'mortgage';
    const answer = linkBank(backend, user, { ...link, onlyMortgages });
    store.save();
    return c.json(describePending(answer));
  });

  router.get('/plaid_item/pending_accounts_info/', (c) =>
    c.json(describePending(linksOf(c.get('user')).pending ?? emptyPending())),
  );

  router.post('/plaid_item/clear_pending_account/', (c) => {
    linksOf(c.get('user')).pending = null;
    store.save();
    return c.json({});
  });

  router.post('/plaid_item/:id/create_accounts/', async (c) => {
    const itemId = Number(c.req.param('id'));
    const body: unknown = await c.req.json().catch(() => null);
    const ids = new Set(records(body).map(({ id }) => Number(id)));
    const relinked = c
      .get('user')
      .accounts.filter(({ id, plaid_item_id }) => plaid_item_id === itemId && ids.has(id));
    for (const account of relinked) {
      Object.assign(account, { unlinked: false, auth_refresh_needed: false, inactive: false });
    }
    const { pending } = linksOf(c.get('user'));
    if (pending?.more_info.plaid_item_ids?.includes(itemId)) pending.more_info = {};
    store.save();
    return c.json(relinked.map(describeAccount));
  });

  const connectPage = (c: { req: { url: string } }, mode: string) => ({
    link: `${new URL(c.req.url).origin}/website/bank-connect?mode=${mode}`,
  });
  router.post('/finicity/gen_connect_lite_link/', (c) => c.json(connectPage(c, 'link')));
  router.post('/finicity/gen_connect_fix_link/', (c) => c.json(connectPage(c, 'fix')));

  router.get('/institution/top_institutions/', (c) =>
    c.json(
      BANKS.map(({ institution_id, name, customization }) => ({
        institution_id,
        display_name: name,
        logo_base64_encoded: logoOf(institution_id),
        plaid_customization_name: customization,
        url: `www.${customization.replaceAll('_', '')}.com`,
      })),
    ),
  );

  router.get('/institution/:id/account_balances/', async (c) => {
    const user = c.get('user');
    const { pending } = linksOf(user);
    const known = user.accounts.filter(
      ({ plaid_institution }) => plaid_institution.institution_id === c.req.param('id'),
    );
    const asked = [...(pending?.new_accounts ?? []), ...known];
    // Banks are slow with balances; the app has to cope with choices made in the meantime.
    await pause(wait(BALANCE_DELAY));
    return c.json({
      account_id_info_map: Object.fromEntries(asked.map((one) => [one.id, balanceOf(one)])),
    });
  });

  router.get('/plaid_account/', (c) => c.json(c.get('user').accounts.map(describeAccount)));

  router.post('/plaid_account/', async (c) => {
    const { accounts } = await readBody(c);
    const chosen = records(accounts).map((account) => ({
      id: Number(account.id),
      card_usage_type: useType(account.card_usage_type),
    }));
    const saved = saveAccounts(backend, c.get('user'), chosen);
    store.save();
    return c.json({ accounts: saved.map(describeAccount) }, 201);
  });

  router.get('/plaid_account/missing_expenses_accounts/', (c) =>
    c.json(describeGap(c.get('user'), yearOf(c.req.query('year'), now()), now())),
  );

  type AccountCall = Pick<Call<'POST /plaid_account/:id/reset/'>, 'get' | 'json' | 'req'>;
  type Change = (account: LinkedAccount, body: Record<string, unknown>, user: User) => void;
  const onAccount = (change: Change) => async (c: AccountCall) => {
    const user = c.get('user');
    const account = user.accounts.find(({ id }) => id === Number(c.req.param('id')));
    if (!account) return c.json({ detail: 'No such account.' }, 404);
    change(account, await readBody(c), user);
    store.save();
    return c.json(describeAccount(account));
  };

  router.post(
    '/plaid_account/:id/change_card_usage_type/',
    onAccount((account, body) => {
      account.card_usage_type = useType(body.card_usage_type, account.card_usage_type);
    }),
  );
  router.post(
    '/plaid_account/:id/unlink/',
    onAccount((account, body) => {
      account.unlinked = true;
      const reason = [text(body.unlink_reason), text(body.other_reason)].filter(Boolean).join(', ');
      log(`Unlinked ${account.name}: ${reason || 'no reason given'}`);
    }),
  );
  router.post(
    '/plaid_account/:id/reset/',
    onAccount((account, _, user) => resetAccount(backend, user, account)),
  );
  router.post('/plaid_account/:id/user_onboarding_complete/', (c) => {
    const { accounts } = c.get('user');
    const account = accounts.find(({ id }) => id === Number(c.req.param('id')));
    if (!account) return c.json({ detail: 'No such account.' }, 404);
    account.is_user_onboarding_complete = true;
    store.save();
    return c.json({});
  });

  router.delete('/plaid_account/:id/', (c) => {
    const user = c.get('user');
    const id = Number(c.req.param('id'));
    if (!user.accounts.some((account) => account.id === id)) {
      return c.json({ detail: 'No such account.' }, 404);
    }
    user.accounts = user.accounts.filter((account) => account.id !== id);
    user.transactions = user.transactions.filter(({ plaid_account_id }) => plaid_account_id !== id);
    touchTransactions(user, now());
    store.save();
    return c.body(null, 204);
  });

  router.post('/transaction/ignore_missing_expenses/', async (c) => {
    gapOf(c.get('user')).ignoredMissingExpenses.push(yearOf((await readBody(c)).year, now()));
    store.save();
    return c.json({});
  });
};

export const accounts: Feature = { routes, visit: fetchNewDays, seed: seedAccounts };
