/*
 * Runs the wait for expenses and the screen after it through the levels flow, with a test session
 * and fake timers. openWait links the given banks, loads the accounts into the store, sets the
 * levels reached and renders the flow at FetchingExpenses. The tests then let WAIT_MS pass, press
 * buttons by their title and check the route, its params or the stored flags. Since timers are
 * fake, nothing moves until advance is called, which press and send do themselves.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { renderLevels } from '@/flows/levels/testing';
import type { FlowEventName } from '@/flows/levels/types';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { addMultiplePlaidAccounts, postPlaidDetails } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { FetchingExpensesFC } from '../FetchingExpenses/FetchingExpensesFC';
import { LessExpensesFC } from './LessExpensesFC';

// Children are rendered in place, so the queries on screen can find what would otherwise go
// through a portal.
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: ReactNode }) => children,
}));

const { dispatch, getState } = store;
const SUMMER = Date.parse(`${APP_CURR_YEAR}-06-15T12:00:00Z`);
const WAIT_MS = 7500;

/** The answers of the backend need real turns of the event loop, which take no time here. */
const advance = async (ms = 0) => {
  // Timers come first, since they may start requests; the eight turns after them let the answers
  // arrive and render.
  await act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
  for (let turn = 0; turn < 8; turn += 1) {
    await act(() => new Promise<void>((resolve) => setImmediate(resolve)));
  }
};

/**
 * The banks must be linked before the accounts are fetched, and both come before rendering, so
 * that the first screen already finds them in the store.
 */
const openWait = async ({ banks = [] as string[], levels = [] as string[] }) => {
  // The session reads this variable through a closure, so adding 60,000 below puts the fetch one
  // minute after the linking.
  let now = SUMMER;
  await startSession({ now: () => now });
  for (const institution_id of banks) {
    const { data } = await postPlaidDetails({
      accounts: [{ name: 'Checking', mask: '4288', subtype: 'checking' }],
      institution: { institution_id, name: 'A bank' },
    });
    await addMultiplePlaidAccounts(data.new_accounts);
  }
  now += 60_000;
  await dispatch(fetchPlaidAccountInfo());
  dispatch(setLevelReached(levels));
  const app = renderLevels({
    start: 'FetchingExpenses',
    screens: { FetchingExpenses: FetchingExpensesFC, LessExpenses: LessExpensesFC },
    others: ['AnalyzingExpenses', 'MyCards', 'PlaidLink', 'TaxInfoQuestions', 'UploadStatements'],
  });
  return {
    ...app,
    where: () => app.route()?.name,
    send: async (event: FlowEventName) => {
      await app.send(event);
      await advance(600);
    },
  };
};

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await advance(600);
};

// setImmediate stays real because advance waits on it; faked, its promises would not resolve by
// themselves.
beforeEach(() => jest.useFakeTimers({ now: SUMMER, doNotFake: ['setImmediate'] }));
afterEach(async () => {
  // Timers still pending are run inside act while they are fake; after the switch to real ones
  // they could no longer be driven.
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

// The user spends 7000 ms here before leaving and 7000 ms after returning. That is 14,000 in sum,
// yet the wait is not over: the last 500 complete 7500 since the return.
test('who leaves the wait and comes back waits anew', async () => {
  const { container, where } = await openWait({});
  await advance(WAIT_MS - 500);
  act(() => container.navigate('MyCards'));
  await advance();
  act(() => container.goBack());
  await advance(WAIT_MS - 500);
  expect(where()).toBe('FetchingExpenses');
  await advance(500);
  expect(where()).toBe('LessExpenses');
});

test('a few expenses: linking may be tried again and again, and put off without skipping a step', async () => {
  const { where, send } = await openWait({ banks: ['ins_test_few'] });
  await advance(WAIT_MS);
  expect(screen.getByText(`A.I. found zero expenses\nin ${APP_PREV_YEAR}`)).toBeTruthy();
  await press(`Review ${APP_CURR_YEAR} expenses`);
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  expect(where()).toBe('TaxInfoQuestions');
  // The limit of six ends the loop even if the questions never do; the check for the next screen
  // then fails instead of the test hanging.
  for (let question = 0; question < 6 && where() === 'TaxInfoQuestions'; question += 1) {
    await send('NEXT');
  }

  // The title has a line break before the count, which \s matches, and \d+ leaves the number open.
  expect(screen.getByText(/found only\s\d+ expenses/)).toBeTruthy();
  for (const _attempt of ['first', 'second']) {
    await press('Connect another account');
    expect(where()).toBe('PlaidLink');
    await send('BACK_TO_LESSEXPENSES');
  }
  // Two rounds of linking must leave the flag alone; it is putting the link off that sets it.
  expect(getState().persistedUserData.skipLessExpenseScreen).toBe(false);
  await press('Link it later');
  expect(where()).toBe('AnalyzingExpenses');
  expect(getState().persistedUserData.skipLessExpenseScreen).toBe(true);
});

test('no expenses in the statements: more can be sent, or an account linked', async () => {
  // UploadStatements among the levels, with no bank linked, is what brings up the wording for
  // statements.
  const levels = ['UploadStatements', 'FetchingExpenses'];
  const { route, send } = await openWait({ levels });
  await advance(WAIT_MS);
  await press('Upload more statements');
  expect(route()).toMatchObject({
    name: 'UploadStatements',
    params: {
      prevScreen: 'LessExpenses',
      heading: 'Upload statements with at least 50 expenses',
      subHeading: 'A.I. found zero expenses',
    },
  });
  await send('BACK_TO_LESSEXPENSES');
  await press('Connect your accounts instead');
  expect(route()).toMatchObject({ name: 'PlaidLink', params: { prevState: 'LessExpenses' } });
});

test('no expenses in the accounts: only another one helps', async () => {
  const { where } = await openWait({ levels: ['LinkMoreAccounts', 'FetchingExpenses'] });
  await advance(WAIT_MS);
  await press('View linked accounts');
  await press('Got it');
  expect(screen.queryByRole('button', { name: 'Link it later' })).toBeNull();
  await press('Connect another account');
  expect(where()).toBe('PlaidLink');
});
