/*
 * Lets tests run the real store against a backend started in the same process.
 * `startAsReturningUser` signs in, picks the year and loads; after that `expenses`, `expense` and
 * `unsavedChanges` read the outcome from the store and the device.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { keyValueStore } from '@/platform/keyValueStore';
import { setCurrentYear } from '@/services/actions/session';
import { talkTo } from '@/services/api/testing';
import { sessionTokenOf, verifyOtp } from '@/services/api/users';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';

import { KNOWN_USER, type Scenario } from '../../../backend/scenarios';
import { startBackend } from '../../../backend/testing';

import { fetchTransactions } from './loads';
import { type StoredChange, UNSAVED_CHANGES_KEY } from './unsavedChanges';

const { dispatch, getState } = store;

/**
 * Gives way to pending work between checks with `setImmediate`. The limit turns a condition that
 * never comes true into an error instead of an endless loop.
 */
export const until = async (isTrue: () => boolean) => {
  for (let turn = 0; !isTrue(); turn += 1) {
    if (turn > 5000) throw new Error('It never happened');
    await new Promise(setImmediate);
  }
};

/**
 * Months count from 0, so this is noon UTC on 15 June.
 */
const MID_YEAR = Date.UTC(APP_CURR_YEAR, 5, 15, 12);

/** Set by a test to hold an answer back or to give another one. */
type Network = { answer?: (path: string) => Promise<Response | undefined> };

/** For tests: a returning user in the middle of the year, with this year's transactions loaded. */
export const startAsReturningUser = async (
  scenario: Scenario = 'returning',
  network: Network = {},
) => {
  await persistor.restored;
  const { app } = startBackend({ scenario, now: () => MID_YEAR });
  // Requests without an explicit method go straight to the backend. For the others
  // `network.answer` is asked at each request, so a test can set or remove it later through the
  // returned object; if it resolves to undefined, the backend answers.
  const sent = talkTo({
    request: async (path, init) =>
      (init.method && (await network.answer?.(path))) || app.request(path, init),
  });
  const reply = await verifyOtp({ to: KNOWN_USER, otp: '123456', new_user: true });
  await setAuthToken(sessionTokenOf(reply));
  dispatch(setCurrentYear(APP_CURR_YEAR));
  await reload();
  return { sent, network };
};

export const reload = async () => {
  // The dispatch is not awaited. The wait below watches the category taxonomy, and any status but
  // PENDING ends it, a failure included.
  dispatch(fetchTransactions());
  await until(() => getState().categoryTaxonomy.status !== REDUX_STATUS.PENDING);
};

/**
 * Read anew at each call, so a list taken before a change can be compared with one taken after it.
 */
export const expenses = (): TransactionRecord[] =>
  getState().transactionsData.allYearsExpenses[APP_CURR_YEAR];

export const expense = (id: number): TransactionRecord => {
  const found = expenses().find((record) => record.id === id);
  if (!found) throw new Error(`There is no expense ${id}`);
  return found;
};

/** What the device keeps of changes that the backend has not accepted. */
export const unsavedChanges = async (): Promise<StoredChange[]> => {
  // Found by prefix, so the lists under all matching keys are joined into one.
  const keys = await keyValueStore.getAllKeys();
  const lists = keys.filter((key) => key.startsWith(UNSAVED_CHANGES_KEY));
  const texts = await Promise.all(lists.map((key) => keyValueStore.getItem(key)));
  return texts.flatMap((text) => JSON.parse(text ?? '[]'));
};

/**
 * Fits `Network.answer`: a change then gets a server error and does not reach the backend.
 */
export const refuse = async () =>
  new Response('{}', { status: 500, headers: { 'content-type': 'application/json' } });
