/*
 * Runs the pop-ups against the real store and an opened app, with the app state mocked and the
 * timers faked. The open helper renders PopUpManager beside the app and returns actions that wait
 * until things have settled. The tests change the store, move between screens or return to the
 * app, then compare the visible titles, the routes and the requests sent.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { Overlay } from '@/kit/Overlay';
import type { AppState } from '@/platform/appState';
import { resetCardTxn } from '@/services/actions/accounts';
import {
  setLevelReached,
  setShowResumeExportPopUpValue,
  setShowResumeFileTaxValue,
  setShowResumeQTCPopUpValue,
} from '@/services/actions/bookkeeping';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { store } from '@/store';
import {
  SET_APP_VERSION_DATA,
  SET_PROFILE_MULTIPLE_FIELDS,
  USER_LOGOUT,
} from '@/store/actionTypes';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { PopUpManager } from './PopUpManager';

/**
 * Jest hoists the mock factory above the imports and lets it refer to outer variables just when
 * their names start with "mock"; the tests use the plain alias.
 */
const mockListeners = new Set<(state: AppState) => void>();
const listeners = mockListeners;
jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  subscribeToAppState: (listener: (state: AppState) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

// The three that stay real let promises and rendering go on while timers stand still. Date is
// faked too, which setSystemTime relies on.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Stands for the app's knowledge of links: 'QTC' has a screen, another path such as 'foo' has
 * none.
 */
const isPath = (path: string) => path === 'QTC';

/** The app with the pop-ups over it. */
const open = async (route: 'tabBarScreens' | 'TOS' = 'tabBarScreens') => {
  const app = await openScreen(route);
  render(
    <Provider store={store}>
      <PopUpManager navigation={app.container} hasScreenFor={isPath} />
    </Provider>,
  );
  // Settles first so that pending work can set its timers, moves them on by a second, then settles
  // what they have started.
  const wait = async () => {
    await app.settled();
    act(() => jest.advanceTimersByTime(1000));
    await app.settled();
  };
  // All actions go into one act, so the pop-ups are rendered with the final state and not with
  // each step. Without actions it amounts to a wait.
  const change = async (...actions: Parameters<typeof dispatch>[0][]) => {
    act(() => {
      for (const action of actions) dispatch(action as never);
    });
    await wait();
  };
  await wait();
  return {
    ...app,
    wait,
    change,
    press: async (name: string) => {
      await app.press(name);
      await wait();
    },
    returnToApp: async () => {
      act(() => {
        // Iterates over a copy, because a listener may subscribe or unsubscribe while it is
        // called, and a Set also visits entries added during the loop.
        for (const report of [...listeners]) report('background');
        for (const report of [...listeners]) report('active');
      });
      await wait();
    },
  };
};

/**
 * screen refers to the latest render, which after open is that of the pop-ups, so headers of the
 * app behind them do not count.
 */
const titles = () => screen.queryAllByRole('header').map((title) => title.props.children);

/**
 * Leaves no expense with 'PS', the condition under which the resume flags may take effect.
 */
const reviewAll = () =>
  act(async () => {
    const possible = expenses().filter(
      ({ classification_status }) => classification_status === 'PS',
    );
    const ids = possible.map(({ id }) => id);
    await dispatch(updateExpense(ids, { classification_status: 'ND' }));
  });

test('a flow left for the review is offered again once nothing is left, one after the other', async () => {
  const { press, wait, change, routes } = await open();
  // The file tax flag is set for the previous year, but the pop-ups read the flag of appYear. That
  // is why no third title follows the two below.
  await change(
    setShowResumeExportPopUpValue(true, APP_CURR_YEAR),
    setShowResumeQTCPopUpValue(true, APP_CURR_YEAR),
    setShowResumeFileTaxValue(true, APP_PREV_YEAR),
  );
  expect(titles()).toEqual([]);

  await reviewAll();
  await wait();
  expect(titles()).toEqual(['Resume Quarterly Tax']);
  screen.getByText(`You have completed reviewing ${APP_CURR_YEAR} expenses.`);
  // Close lowers the flag of the first flow, which frees the turn for the next in the order.
  await press('Close');
  expect(titles()).toEqual(['Resume Export Data']);
  await press('Continue');
  expect(titles()).toEqual([]);
  expect(routes()).toEqual(['tabBarScreens', 'ExportData']);
  expect(getState().resumeActionPopUp.showResumeExportPopUp[APP_CURR_YEAR]).toBe(false);
});

test('no flow is offered again over something that is still open', async () => {
  // The sheet has a tree of its own, so the pop-ups must notice it without sharing a parent with
  // it.
  const sheet = render(<Overlay isOpen />);
  const { change } = await open();
  await reviewAll();
  await change(setShowResumeExportPopUpValue(true, APP_CURR_YEAR));
  expect(titles()).toEqual([]);
  // The flag was set all along; once the sheet is gone, nothing else has to happen for the pop-up
  // to come.
  act(() => sheet.unmount());
  await change();
  expect(titles()).toEqual(['Resume Export Data']);
});

test('a flow is not offered again while it is open, also under another screen', async () => {
  const { change, container, wait } = await open();
  await reviewAll();
  // ExportData ends up beneath TOS, so a look at the topmost route alone would miss it. The first
  // goBack uncovers it, the second leaves it.
  act(() => container.navigate('ExportData'));
  act(() => container.navigate('TOS'));
  await change(setShowResumeExportPopUpValue(true, APP_CURR_YEAR));
  expect(titles()).not.toContain('Resume Export Data');
  await act(async () => container.goBack());
  await wait();
  expect(titles()).toEqual([]);
  await act(async () => container.goBack());
  await wait();
  expect(titles()).toEqual(['Resume Export Data']);
});

test('what waits for the accounts comes with their newest answer, for whoever is signed in', async () => {
  const { change, returnToApp, hold, release, wait, failing } = await open();
  await reviewAll();
  await change(setShowResumeExportPopUpValue(true, APP_CURR_YEAR));
  expect(titles()).toHaveLength(1);

  // While the request is held, the accounts have no fresh answer and the whole second group is
  // unmounted, although the flag is still set.
  hold('/plaid_account/');
  await returnToApp();
  expect(titles()).toEqual([]);
  await act(async () => release());
  await wait();
  expect(titles()).toHaveLength(1);

  // A failed request does not count as an answer either.
  failing.add('/plaid_account/');
  await returnToApp();
  expect(titles()).toEqual([]);

  failing.clear();
  // Another person signs in without a return to the app, and that alone must bring the accounts'
  // answer. Levels and flag are set anew for that person.
  await change({ type: USER_LOGOUT });
  await change(
    { type: SET_PROFILE_MULTIPLE_FIELDS, payload: { email: 'sister@example.com' } },
    setLevelReached(['tabBarScreens']),
    setShowResumeExportPopUpValue(true, getState().appYear),
  );
  expect(titles()).toHaveLength(1);
});

test('a bank that has sent its history is announced on the home, with all its accounts', async () => {
  const { change, returnToApp, press, sent, container } = await open('TOS');
  const [first] = getState().plaidAccountInfo.plaidAccounts;
  const ofBank = getState().plaidAccountInfo.plaidAccounts.filter(
    ({ plaid_institution }) =>
      plaid_institution.institution_id === first.plaid_institution.institution_id,
  );
  // With a single account the comparison of the ids below could not show that all of them are
  // counted.
  expect(ofBank.length).toBeGreaterThan(1);
  await change(...ofBank.map(({ id }) => resetCardTxn(id, { historical_txns_synced: false })));
  await returnToApp();
  // The news is there already, but TOS is not among the routes on which it may be announced.
  expect(titles()).toEqual([]);

  await act(async () => container.goBack());
  await change();
  expect(titles()).toEqual([`Your ${first.plaid_institution.name} account is now processed`]);
  // Takes the last count request, as earlier ones may have asked about other accounts. Query
  // values are text, hence the ids as strings.
  const counted = sent.filter(({ url }) => url.includes('exclude_user_accepted')).at(-1);
  expect(new URL(counted?.url ?? '').searchParams.getAll('account_ids')).toEqual(
    ofBank.map(({ id }) => String(id)),
  );
  // The leading [1-9] refuses a count of 0, so the number must have arrived.
  screen.getByText(/^[1-9]\d* new expenses to review$/);

  // Marks where the list of requests ends, so that just those caused by the button are searched.
  const before = sent.length;
  await press('Got it');
  expect(titles()).toEqual([]);
  expect(sent.slice(before).some(({ url }) => url.includes('/transaction/list_v2/'))).toBe(true);
  await returnToApp();
  expect(titles()).toEqual([]);
});

test('too old a version cannot be used any more, but a link it does not know can be dropped', async () => {
  const { change, press } = await open();
  const title = 'There are some cool features waiting for you';
  await change(savePersistedData('pendingDeeplinkPath', 'QTC'));
  expect(titles()).toEqual([]);
  await change(savePersistedData('pendingDeeplinkPath', 'foo'));
  expect(titles()).toEqual([title]);
  await press('Close');
  expect(titles()).toEqual([]);
  expect(getState().persistedUserData.pendingDeeplinkPath).toBeNull();

  // Both reasons hold at once here; the unsupported version must take the Close button away
  // despite the unknown link.
  await change(savePersistedData('pendingDeeplinkPath', 'foo'), {
    type: SET_APP_VERSION_DATA,
    payload: { minimumSupportedAppVersion: '99.0.0' },
  });
  expect(titles()).toEqual([title]);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

// The rows stand around both limits: nine seconds before the end with the last invited id, the
// same moment with the next id, and two seconds after the end with the invited id.
test.each([
  ['2023-11-16T03:59:50Z', '102576', true],
  ['2023-11-16T03:59:50Z', '102577', false],
  ['2023-11-16T04:00:01Z', '102576', false],
])('at %s user %s is invited to the set-aside page: %s', async (time, id, isInvited) => {
  const { change, routes } = await open();
  // The time has to be set before the change, because the dispatched actions make the selector
  // read the clock again.
  jest.setSystemTime(Date.parse(time));
  await change(
    { type: SET_PROFILE_MULTIPLE_FIELDS, payload: { id } },
    setLevelReached(['EnterName']),
  );
  expect(/^DynamicDeeplinkWebView/.test(routes().at(-1) ?? '')).toBe(isInvited);
  expect(getState().persistedUserData.dynamicDeeplinkWebViewPopUpVersion).toBe(isInvited ? 2 : 0);
});
