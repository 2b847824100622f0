/*
 * Tests the link-later mode from the outside: `openMode` starts it, the tests press what a user
 * would press, and then check routes, texts and logged events. Timers are faked, so a test has to
 * move time on itself, and the app state is mocked, so `comeBack` can play a return from the
 * background. The record of calls is emptied before each test, and a logout follows it.
 */
import { act, screen } from '@testing-library/react-native';
import type { AppState } from '@/platform/appState';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls } from '@/platform/recorder';
import { SET_PROFILE_MULTIPLE_FIELDS, USER_LOGOUT } from '@/store/actionTypes';
import { dispatch } from '@/store/storeRef';
import { eventsOf, openMode } from './testing';

/**
 * Holds the listeners subscribed at the moment. The `mock` prefix is needed: Jest hoists the
 * factory below above the imports and lets it refer to outer variables only if they are named this
 * way.
 */
let mockListeners: ((state: AppState) => void)[] = [];
jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  subscribeToAppState: (listener: (state: AppState) => void) => {
    mockListeners.push(listener);
    return () => {
      // Filtering makes a new array instead of changing the old one, so a listener that
      // unsubscribes during a report does not upset the loop that is calling it.
      mockListeners = mockListeners.filter((one) => one !== listener);
    };
  },
}));

/**
 * Plays the states in the order a returning app passes through them. All listeners hear one state
 * before the next begins, and the list is read anew for each state, so a listener added on
 * 'inactive' still hears 'active'.
 */
const comeBack = () =>
  act(async () => {
    for (const state of ['inactive', 'background', 'active'] as const)
      for (const report of mockListeners) report(state);
  });

const STATUS = '/users/historical_txns_status';
const HINT = 'Connect statements to view your expenses';

beforeEach(() => {
  // These three stay real so that awaited promises and immediates can go on while the faked timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  forgetRecordedCalls();
});
afterEach(() => {
  // The logout comes before the real timers return, so whatever it schedules still lands on the
  // fake clock.
  act(() => void dispatch({ type: USER_LOGOUT }));
  jest.useRealTimers();
});

test('linking starts from the home and from the expenses, each time afresh, and leads back', async () => {
  const { press, route, routes, send, wait } = await openMode();
  screen.getByText('Dana Moreno');
  // Collects the `invokeKey` of both links. A reused key would leave the set at size 1, so the
  // final size of 2 shows that each link started afresh.
  const keys = new Set<unknown>();
  const expectLink = async () => {
    expect(route()).toMatchObject({ name: 'PlaidLink', params: { prevState: 'LinkLater' } });
    keys.add((route()?.params as { invokeKey?: string } | undefined)?.invokeKey);
    await send('BACK_TO_LINKLATER');
    await wait(1000);
    expect(routes()).toEqual(['LinkLater']);
  };
  await press('Link now');
  await expectLink();
  await press('Expenses', 'tab');
  screen.getByText(HINT);
  await press('Link now');
  await expectLink();
  expect(keys.size).toBe(2);
});

test('all ways to add expenses are a step away, and so is the way back', async () => {
  const { press, pressBack, routes, wait } = await openMode();
  await press('Connect your Statements');
  expect(routes()).toEqual(['LinkLater', 'ConnectStatementsIntro']);
  screen.getByRole('radio', { name: /Upload PDF statements/ });
  await press('Back');
  await wait(600);
  expect(routes()).toEqual(['LinkLater']);

  await press(/^Classify Possible Deductions/);
  screen.getByText('Velmor finds every possible deduction');
  await pressBack();
  await press('More', 'tab');
  await press('Tax recommendations');
  screen.getByText(/^What are/);
});

test('statements sent by e-mail bring the user out of the mode', async () => {
  const { press, pressBack, route, session, settled, pass } = await openMode();
  await press('Expenses', 'tab');
  await press('Or email statements');
  expect(route()).toMatchObject({ name: 'ShareStatement', params: { prevScreen: 'LinkLater' } });
  await pressBack();
  expect(route()?.name).toBe('Home');

  // The request is made through the session directly, not by a press on a screen.
  await session.send('POST', '/transaction/send_email_request_csv/', {});
  await comeBack();
  await settled();
  expect(route()?.name).toBe('Home');
  // The first return, right after the request, leaves the user at home. Once a further 60 seconds
  // have gone by, the next return leads to WelcomeBack.
  pass(60_000);
  await comeBack();
  await settled();
  expect(route()).toMatchObject({
    name: 'WelcomeBack',
    params: { actionToPerform: 'ALMOST_DONE' },
  });
});

test('a status that cannot be had leaves the home as it is', async () => {
  // The expected report is announced before the mode opens, because the status request is already
  // set to fail by then.
  expectReports('LinkLaterGetHistoricalTxnsStatusError');
  const { route } = await openMode(undefined, { before: ({ failing }) => failing.add(STATUS) });
  expect(route()?.name).toBe('Home');
  screen.getByText('Deduction summary');
});

test('the tabs tell where one is and what is left to do, and lead back to the first', async () => {
  const { press, pressBack, route } = await openMode();
  const setProfile = (payload: object) =>
    act(() => void dispatch({ type: SET_PROFILE_MULTIPLE_FIELDS, payload }));
  // A secondary address that is not verified puts the attention mark on the More tab and on the
  // account details. Verifying it below gives the tab its plain name back.
  setProfile({ email: 'a1@privaterelay.appleid.com', secondaryEmail: 'dana@work.test' });
  await press('Expenses', 'tab');
  const more = 'More, needs your attention';
  await press(more, 'tab');
  expect(screen.getByRole('tab', { name: more })).toBeSelected();
  screen.getByRole('button', { name: 'Account details, needs your attention' });
  expect(eventsOf('TabPress').at(-1)).toMatchObject({ text: 'More', target: 'More' });

  setProfile({ isSecondaryEmailVerified: true });
  await pressBack();
  expect(route()?.name).toBe('Home');
  screen.getByRole('tab', { name: 'More' });
});

test('what needs expenses asks for statements; the rest opens', async () => {
  const { press, pressBack, route, wait } = await openMode();
  await press('More', 'tab');
  screen.getByText('Graphic designer');
  await press('Privacy policy');
  expect(route()?.name).toBe('PrivacyPolicy');
  await pressBack();
  await press('Rate us');
  expect(route()).toMatchObject({ params: { flowType: 'LINK_LATER_PROFILE' } });
  // The logged text can differ from the label: the entry pressed as 'Privacy policy' is logged as
  // 'Privacy Policy'.
  expect(eventsOf('profile_tab').map(({ text }) => text)).toEqual(['Privacy Policy', 'Rate us']);
  await pressBack();

  await press('Deposits');
  await press('Connect statements');
  // The drawer goes first and the navigation follows: its text is gone while 'More' is still the
  // route, and the intro is there only after the 400 ms wait.
  expect(screen.queryByText('Add expenses to continue using Velmor')).toBeNull();
  expect(eventsOf('close_link_later_profile_drawer')).toHaveLength(1);
  expect(route()?.name).toBe('More');
  await wait(400);
  expect(route()?.name).toBe('ConnectStatementsIntro');
});

test('the tips go round in a loop', async () => {
  const { press, wait } = await openMode();
  // Leaves out elements hidden from accessibility, so a tip that is mounted but hidden does not
  // count as seen.
  const expectSeen = (headline: string) =>
    screen.getByText(headline, { includeHiddenElements: false });
  await press('Software');
  expectSeen('Software');
  await press('Next tip');
  expectSeen('Training & education');
  await wait(600);
  await press('Previous tip');
  expectSeen('Software');
  await press('Back');
  screen.getByText('Custom tips for your tax needs:');
});
