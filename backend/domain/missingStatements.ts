import type { MissingExpensesInfo } from '../../src/contract/records/missingExpenses';
import type { Backend } from '../backend';
import { expenseSource } from './analysis';
import { createHistory } from './history';
import type { User } from './types';
import { userState } from './userState';

const MONTHS = ['October', 'November', 'December'];

interface MissingStatements {
  /** The account of which the bank left out the end of last year. */
  accountWithGap: number | null;
  gapStatements: MissingExpensesInfo['upload_status'];
  /** Years whose missing expenses the user doesn't want to hear about. */
  ignoredMissingExpenses: number[];
}

export const gapOf = userState(
  (): MissingStatements => ({
    accountWithGap: null,
    gapStatements: 'NOT_INITIATED',
    ignoredMissingExpenses: [],
  }),
);

const accountOf = (user: User) => user.accounts.find(({ id }) => id === gapOf(user).accountWithGap);

export const describeGap = (user: User, year: number, now: number): MissingExpensesInfo => {
  const { ignoredMissingExpenses, gapStatements } = gapOf(user);
  const account = year === new Date(now).getFullYear() - 1 ? accountOf(user) : undefined;
  const { plaid_institution, mask } = account ?? {};
  return {
    eligible_for_intervention: Boolean(account) && !ignoredMissingExpenses.includes(year),
    accounts: account
      ? [{ bank_name: plaid_institution?.name ?? '', mask: mask ?? '', missing_months: MONTHS }]
      : [],
    upload_status: gapStatements,
  };
};

const gapFilled = expenseSource('gapFilled', ({ store, now }, user) => {
  const account = accountOf(user);
  if (!account) return;
  const year = new Date(now()).getFullYear() - 1;
  const history = createHistory(store, {
    accountId: account.id,
    accountName: account.name ?? '',
    seed: 12,
    now: now(),
    density: 0.3,
    withBills: false,
    withDeposits: false,
  });
  user.transactions.push(
    ...history.filter(({ txn_date }) => txn_date >= `${year}-10` && txn_date < `${year + 1}`),
  );
  gapOf(user).gapStatements = 'ALL_RECEIVED';
});

/** The user was asked for the statements, and sends them after a while. */
export const awaitStatements = (backend: Backend, user: User, delay: number) => {
  const gap = gapOf(user);
  if (!accountOf(user) || gap.gapStatements === 'ALL_RECEIVED') return;
  gap.gapStatements = 'AWAITING';
  // Whoever asks for them has thought better of doing without.
  gap.ignoredMissingExpenses = [];
  if (!gapFilled.isUpcoming(user)) gapFilled.later(backend, user, delay, null);
};
