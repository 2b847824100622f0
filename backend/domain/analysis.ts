import type { Backend } from '../backend';
import { happening } from '../time';
import { createHistory, type HistoryOptions } from './history';
import { touchTransactions } from './transactions';
import type { Transaction, User } from './types';

const sources: { isUpcoming: (user: User) => boolean }[] = [];

/** Something that brings expenses after a while; the app waits until nothing of the kind is left. */
export const expenseSource = <Data = null>(
  name: string,
  read: (backend: Backend, user: User, data: Data) => void,
) => {
  const source = happening<Data>(name, (backend, user, data) => {
    read(backend, user, data);
    touchTransactions(user, backend.now());
  });
  sources.push(source);
  return source;
};

export const isAnalysing = (user: User) => sources.some((source) => source.isUpcoming(user));

const seedOf = (text: string) =>
  [...text].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) >>> 0, 7);

const DEPOSIT = 'Deposit';

/** Bills are paid once a month, and each customer pays once; everyday expenses may well repeat. */
const isMonthly = ({ details }: Transaction) =>
  details === 'Recurring payment' || details === DEPOSIT;

const sourceOf = ({ plaid_account_id, account }: Transaction) => plaid_account_id ?? account;

/** Whether two tell of the same; all that customers pay in a month comes from one source. */
const isSame = (one: Transaction, other: Transaction) =>
  one.txn_date.slice(0, 7) === other.txn_date.slice(0, 7) &&
  one.details === other.details &&
  (one.merchant_name === other.merchant_name ||
    (one.details === DEPOSIT &&
      one.txn_category === other.txn_category &&
      sourceOf(one) !== sourceOf(other)));

/** The same text always brings the same history. */
export const importHistory = (
  { store, now }: Backend,
  user: User,
  seed: string,
  options: Omit<HistoryOptions, 'seed' | 'now'>,
) => {
  const history = createHistory(store, { ...options, seed: seedOf(seed), now: now() });
  const known = user.transactions.filter(isMonthly);
  user.transactions.push(
    ...history.filter((one) => !isMonthly(one) || !known.some((other) => isSame(one, other))),
  );
};
