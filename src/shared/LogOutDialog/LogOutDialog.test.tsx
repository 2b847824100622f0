/*
 * Runs the real log-out against a fake network and watches the dialog that belongs to it. A
 * returning user gets a profile id, a few expenses are changed, and `logOut` starts while those
 * saves are still on their way. The network's answer decides the path: saves that succeed end in a
 * silent log-out, while hanging or refused ones bring up the question. The dialog is rendered
 * before each test, since the buttons pressed here are what settle the promise of `logOut`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { expectReports } from '@/platform/crashReporting/testing';
import { keyValueStore } from '@/platform/keyValueStore';
import { logOut } from '@/services/actions/logOut';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { updateExpense } from '@/services/transactions/changes';
import { expenses, refuse, startAsReturningUser } from '@/services/transactions/testing';
import { store } from '@/store';
import { LogOutDialog } from '.';

jest.mock('@/platform/hardwareBack', () => ({ onHardwareBackInModal: () => () => {} }));

const isSignedIn = () => Boolean(store.getState().profile.id);
const isChange = (path: string) => path.includes('bulk_partial_update');

/**
 * Leaves the saves unsent until `start` is called, so a test can first set up its timers. The id
 * makes `isSignedIn` true.
 */
const decide = async (count: number) => {
  const { network, sent } = await startAsReturningUser();
  store.dispatch(setProfileMultipleFields({ id: 7 }));
  // The answer has to be in place before the updates are dispatched, as their requests go out to
  // it.
  const start = (answer: typeof network.answer) => {
    network.answer = answer;
    for (const { id } of expenses().slice(0, count))
      void store.dispatch(updateExpense([id], { note: 'decided' }));
  };
  // Counted anew at each call: three changed expenses make three requests.
  return { start, network, notesSent: () => sent.filter(({ url }) => isChange(url)).length };
};

const press = (title: string) => act(async () => void fireEvent.press(screen.getByText(title)));
/**
 * Works only once fake timers are on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  render(<LogOutDialog />);
});
afterEach(() => jest.useRealTimers());

test('what is on its way is saved before the log-out, without a question', async () => {
  const { start, notesSent } = await decide(3);
  start(undefined);
  await act(async () => expect(await logOut()).toBe(true));
  expect(notesSent()).toBe(3);
  expect(isSignedIn()).toBe(false);
  // Polls, because the keys may go a little after `logOut` has resolved.
  await waitFor(async () =>
    expect(`${await keyValueStore.getAllKeys()}`).not.toMatch(/Transaction/),
  );
});

test('while one save hangs, the person learns how many decisions would be lost', async () => {
  const { start, network } = await decide(3);
  // Switched on after the setup, which therefore runs on real time.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  start((path) => (isChange(path) ? new Promise(() => {}) : Promise.resolve(undefined)));
  const staying = logOut();
  await wait(1000);
  expect(screen.getByText('Saving your latest decisions…')).toBeTruthy();
  // A second log-out during the first resolves to false and leaves the first one waiting.
  expect(await logOut()).toBe(false);
  // 1000 + 4000 ms: after five seconds in all the question stands in place of the spinner.
  await wait(4000);
  expect(screen.getByText('3 decisions are not saved yet')).toBeTruthy();
  await press('Stay logged in');
  expect(await staying).toBe(false);
  expect(isSignedIn()).toBe(true);

  // Staying keeps the unsaved decisions, so a new attempt goes through the same wait.
  const leaving = logOut();
  await wait(5000);
  await press('Log out anyway');
  expect(await leaving).toBe(true);
  expect(isSignedIn()).toBe(false);
  expect(screen.queryByText(/not saved yet/)).toBeNull();
  network.answer = undefined;
});

test('a decision that is refused on the way out would be lost too', async () => {
  expectReports('bulkPartialUpdateFailed');
  const { start } = await decide(1);
  start((path) => (isChange(path) ? refuse() : Promise.resolve(undefined)));
  let leaving: Promise<boolean> | undefined;
  // Not awaited here: the promise settles only after the button below is pressed.
  act(() => {
    leaving = logOut();
  });
  expect(await screen.findByText('1 decision is not saved yet')).toBeTruthy();
  await press('Log out anyway');
  expect(await leaving).toBe(true);
});
