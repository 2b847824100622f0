import type { Backend } from '../backend';
import { happening } from '../time';
import { createHistory, type HistoryOptions } from './history';
import { touchTransactions } from './transactions';
import type { User } from './types';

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

/** The same text always brings the same history. */
export const importHistory = (
  { store, now }: Backend,
  user: User,
  seed: string,
  options: Omit<HistoryOptions, 'seed' | 'now'>,
) => {
  user.transactions.push(...createHistory(store, { ...options, seed: seedOf(seed), now: now() }));
};
