import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { Backend } from '../../backend';
import { expenseSource, importHistory } from '../../domain/analysis';
import { toDay, touchTransactions } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { FEW_EXPENSES_BANK } from './institutions';
import { fetchedOf } from './state';

const FETCHING = 4_000;

const importAccount = (backend: Backend, user: User, account: LinkedAccount, since?: string) => {
  if (account.subtype === 'mortgage' || account.subtype === 'savings') return;
  const hasFew = account.plaid_institution.institution_id === FEW_EXPENSES_BANK;
  const isCard = account.subtype === 'credit card' || hasFew;
  const density = isCard ? 0.5 : 1;
  importHistory(backend, user, account.mask, {
    accountId: account.id,
    accountName: account.name ?? account.plaid_institution.name,
    months: hasFew && !since ? 1 : undefined,
    since,
    density: hasFew ? 0.15 : density,
    withBills: !isCard,
    withDeposits: !isCard,
  });
};

const isInOrder = (account: LinkedAccount) =>
  account.historical_txns_synced &&
  !account.unlinked &&
  !account.inactive &&
  !account.auth_refresh_needed;

/** The first day that an account's bank has not handed over yet. */
const nextDayOf = (user: User, { id, last_updated_at }: LinkedAccount) =>
  // Older versions went by the day in UTC, and did not note it.
  fetchedOf(user).nextDays[id] ?? new Date(last_updated_at * 1000).toISOString().slice(0, 10);

const noteFetched = (user: User, account: LinkedAccount, now: number) => {
  account.last_updated_at = Math.floor(now / 1000);
  fetchedOf(user).nextDays[account.id] = toDay(now);
};

/** Banks hand over each day once it has ended, so that what came before is never sent twice. */
export const fetchNewDays = (backend: Backend, user: User) => {
  const now = backend.now();
  const today = toDay(now);
  for (const account of user.accounts.filter(isInOrder)) {
    const since = nextDayOf(user, account);
    if (since >= today) continue;
    const before = user.transactions.length;
    importAccount(backend, user, account, since);
    noteFetched(user, account, now);
    if (user.transactions.length > before) touchTransactions(user, now);
    backend.store.save();
  }
};

const accountFetched = expenseSource('accountFetched', (backend, user) => {
  const account = user.accounts.find(({ historical_txns_synced }) => !historical_txns_synced);
  if (!account) return;
  importAccount(backend, user, account);
  account.historical_txns_synced = true;
  account.webhook_state = 'HIST_RECV';
  noteFetched(user, account, backend.now());
  fetchHistory(backend, user);
});

/** Accounts are fetched one after the other, so that the app can show progress. */
export const fetchHistory = (backend: Backend, user: User) => {
  const isComplete = user.accounts.every(({ historical_txns_synced }) => historical_txns_synced);
  if (isComplete || accountFetched.isUpcoming(user)) return;
  accountFetched.later(backend, user, FETCHING, null);
};

export const resetAccount = (backend: Backend, user: User, account: LinkedAccount) => {
  user.transactions = user.transactions.filter(
    ({ plaid_account_id }) => plaid_account_id !== account.id,
  );
  touchTransactions(user, backend.now());
  account.historical_txns_synced = false;
  account.webhook_state = 'NONE';
  fetchHistory(backend, user);
};
