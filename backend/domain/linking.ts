import {
  BANKS,
  DEMO_BANK,
  FEW_EXPENSES_BANK,
  FINICITY_BANK,
  type LinkRefusal,
} from './institutions';
import type { Store } from './store';
import { createHistory, touchTransactions } from './transactions';
import type {
  CardUsageType,
  Institution,
  LinkedAccount,
  LinkedItem,
  PendingAccount,
  PendingAccountInfo,
  Source,
  StoredAccount,
  User,
} from './types';

const FIRST_SYNC = 4_000;
const NEXT_SYNC = 4_000;

export interface OfferedAccount {
  name: string;
  mask: string;
  subtype: string;
}

const DEMO_ACCOUNTS: OfferedAccount[] = [
  { name: 'Everyday Checking', mask: '4821', subtype: 'checking' },
  { name: 'Business Card', mask: '7310', subtype: 'credit card' },
];

const SUPPORTED = ['checking', 'savings', 'credit card', 'money market', 'paypal', 'mortgage'];

export const emptyPending = (): PendingAccountInfo => ({
  new_accounts: [],
  unlinked_accounts: [],
  institution: {},
  more_info: {},
});

export const balanceOf = ({ mask }: { mask: string }) => {
  const digits = Number(mask.replace(/\D/g, '')) || 1;
  return Math.round(digits * 173.29) / 100 + 320;
};

/** Without the fields that only steer the backend's own waiting. */
export const describeAccount = ({
  linkedAt,
  syncDueAt,
  ...account
}: StoredAccount): LinkedAccount => account;

const toPending = (account: StoredAccount): PendingAccount => ({
  id: account.id,
  name: account.name,
  subtype: account.subtype,
  mask: account.mask,
  card_usage_type: account.card_usage_type,
  plaid_item_id: account.plaid_item_id,
});

interface NewLink {
  institution: Institution;
  source: Source;
  offered: OfferedAccount[];
  onlyMortgages?: boolean;
  /** Which of the user's logins at this bank, counted from 0; the next one is new. */
  login?: number;
}

interface Times {
  now: number;
  wait: (milliseconds: number) => number;
}

export const demoLink = (): NewLink => ({
  institution: DEMO_BANK,
  source: 'VM_DUMMY',
  offered: DEMO_ACCOUNTS,
});

export const finicityLink = (): NewLink => ({
  institution: FINICITY_BANK,
  source: 'FINICITY',
  offered: [{ name: '360 Checking', mask: '2290', subtype: 'checking' }],
});

const isOf =
  ({ institution_id }: Institution) =>
  ({ plaid_institution }: StoredAccount) =>
    plaid_institution.institution_id === institution_id;

const refuse = (error_code: LinkRefusal, detail_msg?: string): PendingAccountInfo => ({
  ...emptyPending(),
  more_info: { error_code, detail_msg },
});

const itemsAt = (user: User, { institution_id }: Institution) =>
  user.items.filter(({ institution }) => institution.institution_id === institution_id);

/** At these banks the app lets people choose between the login they used and another one. */
const BANKS_WITH_MANY_LOGINS = ['ins_56', 'ins_11'];

export const loginAskedFor = (user: User, institution: Institution, item?: LinkedItem) => {
  const known = itemsAt(user, institution);
  if (item) return known.indexOf(item);
  return BANKS_WITH_MANY_LOGINS.includes(institution.institution_id) ? known.length : 0;
};

const itemFor = (store: Store, user: User, { institution, source, login = 0 }: NewLink) => {
  const known = itemsAt(user, institution)[login];
  if (known) return known;
  const item = { id: store.newId(), institution, source };
  user.items.push(item);
  return item;
};

const itemIdsOf = (accounts: StoredAccount[]) => [
  ...new Set(accounts.map(({ plaid_item_id }) => plaid_item_id)),
];

/** The login of this test bank has always expired, however often it is renewed. */
const findExpired = (store: Store, user: User, link: NewLink, times: Times): PendingAccountInfo => {
  const { institution, offered } = link;
  if (!user.accounts.some(isOf(institution))) {
    const { id: plaid_item_id } = itemFor(store, user, link);
    const new_accounts = offered.map((one) => ({ ...one, id: store.newId(), plaid_item_id }));
    user.pending = { ...emptyPending(), new_accounts };
    const chosen = new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL_BU' as const }));
    saveAccounts(user, chosen, times);
  }
  const accounts = user.accounts.filter(isOf(institution));
  for (const account of accounts) account.auth_refresh_needed = true;
  const more_info = {
    error_code: 'FOUND_EXPIRED_PLAID_ITEM',
    plaid_item_ids: itemIdsOf(accounts),
  };
  return { ...emptyPending(), institution, more_info };
};

/** What a finished link offers: new accounts to choose from, or the reason why there are none. */
export const linkBank = (
  store: Store,
  user: User,
  link: NewLink,
  times: Times,
): PendingAccountInfo => {
  const { institution, offered, onlyMortgages = false } = link;
  const refusal = BANKS.find((bank) => bank.institution_id === institution.institution_id)?.refusal;
  if (refusal === 'FOUND_EXPIRED_PLAID_ITEM') return findExpired(store, user, link, times);
  if (refusal) {
    return { ...refuse(refusal, "We can't use accounts of this kind yet"), institution };
  }
  const wanted = offered.filter(({ subtype }) =>
    onlyMortgages ? subtype === 'mortgage' : SUPPORTED.includes(subtype),
  );
  if (wanted.length === 0) {
    const kinds = [...new Set(offered.map(({ subtype }) => subtype))].join(', ');
    const detail = `Velmor cannot use these accounts: ${kinds || 'none were chosen'}.`;
    return { ...refuse('INTERESTED_ACCOUNTS_DONT_EXIST', detail), institution };
  }
  const ofBank = user.accounts.filter(isOf(institution));
  const expired = ofBank.filter((account) => account.auth_refresh_needed);
  const fresh = wanted.filter(({ mask }) => !ofBank.some((account) => account.mask === mask));
  const unlinked = ofBank.filter((account) => account.unlinked);
  if (fresh.length === 0 && unlinked.length === 0 && expired.length === 0) {
    return { ...refuse('ALL_ACCOUNTS_ALREADY_LINKED'), institution };
  }

  const { id: plaid_item_id } = itemFor(store, user, link);
  user.pending = {
    new_accounts: fresh.map((account) => ({
      ...account,
      id: store.newId(),
      plaid_item_id,
    })),
    unlinked_accounts: unlinked.map(toPending),
    institution,
    more_info:
      expired.length > 0
        ? { error_code: 'FOUND_EXPIRED_PLAID_ITEM', plaid_item_ids: itemIdsOf(expired) }
        : {},
  };
  return user.pending;
};

/** Accounts are fetched one after the other, so that the app can show progress. */
const planSync = (user: User, account: StoredAccount, { now, wait }: Times) => {
  const last = Math.max(
    now + wait(FIRST_SYNC) - wait(NEXT_SYNC),
    ...user.accounts
      .filter((other) => other !== account && !other.historical_txns_synced)
      .map(({ syncDueAt }) => syncDueAt),
  );
  account.syncDueAt = last + wait(NEXT_SYNC);
  account.historical_txns_synced = false;
  account.webhook_state = 'NONE';
};

export const saveAccounts = (
  user: User,
  chosen: { id: number; card_usage_type: CardUsageType }[],
  times: Times,
): StoredAccount[] => {
  const { pending } = user;
  const saved: StoredAccount[] = [];
  for (const { id, card_usage_type } of chosen) {
    const known = user.accounts.find((account) => account.id === id);
    if (known) {
      Object.assign(known, { unlinked: false, auth_refresh_needed: false, card_usage_type });
      saved.push(known);
      continue;
    }
    const found = pending?.new_accounts.find((account) => account.id === id);
    const item = user.items.find((candidate) => candidate.id === found?.plaid_item_id);
    if (!found || !item) continue;
    const account: StoredAccount = {
      id,
      name: found.name,
      plaid_item_id: item.id,
      plaid_institution: item.institution,
      mask: found.mask,
      subtype: found.subtype,
      balance: balanceOf(found),
      last_updated_at: Math.floor(times.now / 1000),
      card_usage_type,
      source: item.source,
      inactive: false,
      unlinked: false,
      auth_refresh_needed: false,
      historical_txns_synced: false,
      webhook_state: 'NONE',
      is_user_onboarding_complete: false,
      linkedAt: times.now,
      syncDueAt: 0,
    };
    planSync(user, account, times);
    user.accounts.push(account);
    saved.push(account);
  }
  user.pending = null;
  return saved;
};

export const resetAccount = (user: User, account: StoredAccount, times: Times) => {
  user.transactions = user.transactions.filter(
    ({ plaid_account_id }) => plaid_account_id !== account.id,
  );
  touchTransactions(user, times.now);
  planSync(user, account, times);
};

const seedOf = (text: string) =>
  [...text].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) >>> 0, 7);

const importHistory = (store: Store, user: User, account: StoredAccount, now: number) => {
  if (account.subtype === 'mortgage' || account.subtype === 'savings') return;
  const hasFew = account.plaid_institution.institution_id === FEW_EXPENSES_BANK;
  const isCard = account.subtype === 'credit card' || hasFew;
  const density = isCard ? 0.5 : 1;
  user.transactions.push(
    ...createHistory(store, {
      accountId: account.id,
      accountName: `${account.name} ••${account.mask}`,
      seed: seedOf(account.mask),
      now,
      months: hasFew ? 1 : undefined,
      density: hasFew ? 0.15 : density,
      withBills: !isCard,
      withDeposits: !isCard,
    }),
  );
};

/** Catches up with everything that has finished since the user's last request. */
export const settle = (store: Store, user: User, now: number) => {
  let isChanged = false;
  for (const account of user.accounts) {
    if (account.historical_txns_synced || account.syncDueAt > now) continue;
    importHistory(store, user, account, now);
    account.historical_txns_synced = true;
    account.webhook_state = 'HIST_RECV';
    account.last_updated_at = Math.floor(now / 1000);
    isChanged = true;
  }
  for (const statement of user.statements) {
    if (statement.status !== 'SUBMITTED' || (statement.parseDueAt ?? 0) > now) continue;
    const error = statementError(statement.name);
    if (error) Object.assign(statement, { status: 'ERROR', error_code: error });
    else {
      statement.status = 'PARSED';
      importStatement(store, user, statement.name, now);
    }
    isChanged = true;
  }
  if (user.csvDueAt !== null && user.csvDueAt <= now) {
    user.csvDueAt = null;
    importStatement(store, user, 'Sent by e-mail', now);
    isChanged = true;
  }
  if (!isChanged) return;
  touchTransactions(user, now);
  store.save();
};

const importStatement = (store: Store, user: User, name: string, now: number) => {
  user.transactions.push(
    ...createHistory(store, {
      accountId: null,
      accountName: name,
      seed: seedOf(name),
      now,
      months: 14,
      density: 0.4,
    }),
  );
};

/** File names decide what happens to a statement, so that every outcome can be tried. */
const statementError = (name: string) => {
  const lowered = name.toLowerCase();
  if (lowered.includes('empty')) return 'NO_TXNS_FOUND';
  if (lowered.includes('old')) return 'MORE_THAN_2_YEARS_IN_PDF';
  if (lowered.includes('scan')) return 'EXTRACTION_FAILED';
  return lowered.includes('error') ? 'GENERIC_ERROR' : null;
};

/** 202 while nothing is known yet, 206 while more is coming, 200 once all is there. */
export const historyStatus = (user: User): 200 | 202 | 206 => {
  const isWaiting =
    user.csvDueAt !== null ||
    user.accounts.some(({ historical_txns_synced }) => !historical_txns_synced) ||
    user.statements.some(({ status }) => status === 'SUBMITTED');
  if (!isWaiting) return 200;
  return user.transactions.length === 0 ? 202 : 206;
};
