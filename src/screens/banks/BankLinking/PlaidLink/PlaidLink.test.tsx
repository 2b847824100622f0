/*
 * Runs the linking of banks through PlaidLinkContainer, with the store, the levels flow and the
 * local bank window, against a session whose answers can be held back, lost or made to fail.
 * openApp prepares the session and renders the app, open starts a link, linkAt or failAt press
 * through the window, and arriveAt waits for the route on which the user ends. Several cases run
 * both during onboarding, where the flow gets events, and after it, where the container navigates
 * directly. The mocks read mutable objects, so a test can change the platform or press the back
 * key as it goes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { renderLevels } from '@/flows/levels/testing';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { setLevelReached, setNetworkStatus } from '@/services/actions/bookkeeping';
import type { Opener } from '@/services/actions/levelsNavigation';
import { addMultiplePlaidAccounts, postPlaidDetails, unlinkAccount } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import type { Scenario } from '../../../../../backend/scenarios';
import { LocalBankSheetHost } from '../LocalBankSheet';
import LocalBankSheet from '../LocalBankSheet/LocalBankSheet';
import type { PlaidLinkParams } from '../types';
import { PlaidLinkContainer } from './PlaidLinkContainer';

/**
 * The names of these objects begin with mock because Jest hoists jest.mock above them and lets a
 * factory use outer variables with that prefix alone.
 */
const mockDevice = { isIOS: true };
jest.mock('@/platform/device', () =>
  Object.defineProperty({ ...jest.requireActual('@/platform/device') }, 'isIOS', {
    // A getter, so that a change made by a test is seen at the next read. The fallback covers a
    // read during the imports, when mockDevice is still undefined.
    get: () => mockDevice?.isIOS ?? true,
  }),
);

/**
 * beforeEach leaves this as it is; openWithChaseLinked sets it at each call, back to false by
 * default.
 */
const mockSheet = { staysOpen: false };
jest.mock('@/platform/bankLink', () => {
  const bankLink = jest.requireActual('@/platform/bankLink');
  return { ...bankLink, canDismissBankLink: () => !mockSheet.staysOpen };
});

/**
 * Holds the message handler of the page drawn last, so a test can speak in the page's place.
 */
const mockFinicityPage: { say?: (message: string, pageUrl: string) => void } = {};
jest.mock('@/platform/webView', () => ({
  WebView: ({ onMessage }: { onMessage: (message: string) => void }) => {
    mockFinicityPage.say = onMessage;
    return null;
  },
}));

/**
 * Keeps the handler registered last. Unsubscribing does nothing here, so a press would still reach
 * a handler whose screen is gone.
 */
const mockBackKey: { press?: () => boolean } = {};
jest.mock('@/platform/hardwareBack', () => ({
  onHardwareBack: (handler: () => boolean) => {
    mockBackKey.press = handler;
    return () => {};
  },
  onHardwareBackInModal: () => () => {},
}));

const { dispatch, getState } = store;

const OTHER_ROUTES = [
  'ConnectStatementsIntro',
  'SelectAccount',
  'LinkMoreAccounts',
  'LessExpenses',
  'LinkLater',
  'PlaidDropOffErrorScreen',
  'NotComfortableConnectingAccounts',
  'OauthDropIntervention',
  'ExpiredAccountIntervention',
  'PreFinicity',
  'BankIssueTryAnother',
  'MyCards',
];

const App = ({ children }: { children: ReactNode }) => (
  <ToastBarProvider>
    {children}
    <LocalBankSheetHost Sheet={LocalBankSheet} />
  </ToastBarProvider>
);

/**
 * open compares with this very array, not with its contents, so a test after onboarding must pass
 * the constant; an equal copy would send a flow event instead.
 */
const ONBOARDED = ['tabBarScreens'];

type Options = {
  scenario?: Scenario;
  /** Levels reached so far; the tab bar ends onboarding. */
  levels?: string[];
  start?: string;
  /** Paths that answer with an error. */
  failing?: string[];
};

/**
 * The failing paths are set before the account list is fetched and the levels before the first
 * render, so both hold from the start. The result joins the session's controls, such as hold,
 * release and sent, with the rendered app's.
 */
const openApp = async (options: Options = {}) => {
  const { scenario, levels = [], start = 'ConnectStatementsIntro' } = options;
  const session = await startSession({ scenario });
  for (const path of options.failing ?? []) session.failing.add(path);
  await dispatch(fetchPlaidAccountInfo());
  dispatch(setLevelReached(levels));
  const { container, ...app } = renderLevels({
    start,
    screens: { PlaidLink: PlaidLinkContainer },
    others: OTHER_ROUTES,
    wrapper: App,
  });
  return {
    ...session,
    ...app,
    container,
    open: async (params: PlaidLinkParams = {}) => {
      // During onboarding the flow moves on by an event, whose name depends on the start:
      // GO_TO_PLAID from ExpiredAccountIntervention, otherwise NEXT. Afterwards the container
      // navigates itself, and pop makes it return to a PlaidLink route already in the stack.
      if (levels !== ONBOARDED) {
        await app.send(start === 'ExpiredAccountIntervention' ? 'GO_TO_PLAID' : 'NEXT', params);
      } else await act(async () => container.navigate('PlaidLink', params, { pop: true }));
    },
    /** The screen the user ends on, with what it was given. */
    arriveAt: async (name: string) => {
      await waitFor(() => expect(app.route()?.name).toBe(name));
      return app.route()?.params as Record<string, unknown> | undefined;
    },
  };
};

/**
 * Waits for the button, so a page or window that is still coming up needs no wait of its own; the
 * async act lets promises started by the press settle.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => {
    fireEvent.press(button);
  });
};

/**
 * Continue takes the ticks as they stand, which at a bank without known accounts are the first two
 * of three. A renewed login has no accounts page, so those tests press Sign in alone.
 */
const linkAt = async (bank: string) => {
  await press(bank);
  await press('Sign in');
  await press('Continue');
};

/**
 * error is the message shown in the row, not its code.
 */
const failAt = async (bank: string, error: string) => {
  await press(bank);
  await press('Let the sign-in fail');
  await press(error);
};

const windowEvents = () => recordedCalls('bankLink').map(({ operation }) => operation);

beforeEach(() => {
  mockDevice.isIOS = true;
  forgetRecordedCalls();
});

test('a linked bank leads to the choice of its accounts', async () => {
  const { open, arriveAt } = await openApp();
  await open({ prevState: 'ConnectStatementsIntro' });
  await linkAt('Wells Fargo');
  await arriveAt('SelectAccount');
  const { pendingAccountInfo, persistedUserData } = getState();
  expect(pendingAccountInfo.new_accounts).toHaveLength(2);
  expect(persistedUserData.finishAccountLinkBottomSheetStatus).toBe('READY');
  // The sheet sends SELECT_INSTITUTION from choose and SUBMIT_CREDENTIALS from signIn. No search
  // appears, as the bank is pressed without typing.
  expect(windowEvents()).toEqual([
    'open',
    'OPEN',
    'SELECT_INSTITUTION',
    'SUBMIT_CREDENTIALS',
    'HANDOFF',
  ]);
});

describe('who is taken elsewhere meanwhile', () => {
  const ONBOARDED_USER = { scenario: 'returning', levels: ONBOARDED } as const;

  test('is not interrupted by a late token', async () => {
    const { open, container, hold, release, route } = await openApp(ONBOARDED_USER);
    // Held before opening, so the token is still on its way when the user goes to MyCards.
    hold('/create_link_token/');
    await open();
    act(() => container.navigate('MyCards'));
    await act(async () => release());
    // Waiting for the token first gives the empty list of events its meaning; checked earlier, it
    // would pass before a window could open.
    await waitFor(() => expect(getState().plaidLinkData.status).toBe('succeeded'));
    expect(windowEvents()).toEqual([]);
    expect(route()?.name).toBe('MyCards');
  });

  test('keeps the bank that was linked', async () => {
    const { open, hold, release } = await openApp(ONBOARDED_USER);
    await open();
    hold('/create_v2/');
    await linkAt('PNC');
    // The screen is gone before the answer comes, so saving may not depend on its being mounted.
    screen.unmount();
    release();
    await waitFor(() => expect(getState().pendingAccountInfo.new_accounts).toHaveLength(2));
    expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('READY');
  });
});

test('mortgages are asked for with a token of their own, which can be asked for again', async () => {
  const { open, arriveAt, failing } = await openApp({
    scenario: 'returning',
    levels: ONBOARDED,
    failing: ['liabilities'],
  });
  await open({ from_mortgage: true, APP_FLOW: 'MyMortgage' });
  await press('Go back');
  await arriveAt('ConnectStatementsIntro');
  // A token request works from here on, so the second opening has to ask again instead of keeping
  // the failure.
  failing.clear();
  await open({ from_mortgage: true, APP_FLOW: 'MyMortgage' });
  await linkAt('Wells Fargo');
  expect(await arriveAt('SelectAccount')).toEqual({ from_mortgage: true, APP_FLOW: 'MyMortgage' });
  // The purpose of a mortgage token offers one account, so one arrives although two would be
  // ticked.
  expect(getState().pendingAccountInfo.new_accounts).toMatchObject([{ subtype: 'mortgage' }]);
});

describe('a refused link', () => {
  const duplicate = { errorCode: 'DuplicateLink', errorType: 'DuplicateLink' };
  const unsupported = {
    errorCode: 'SUBTYPE_NOT_SUPPORTED',
    errorType: '',
    detailMsg: "We can't use accounts of this kind yet",
  };
  // In the window these sign-ins succeed; the refusal comes after it has closed. The routes must
  // be the same during onboarding and after it.
  test.each([
    ['Test: already linked', 'PlaidDropOffErrorScreen', duplicate],
    ['Test: no accounts', 'PlaidDropOffErrorScreen', unsupported],
    ['Test: expired login', 'ExpiredAccountIntervention', { institutionId: 'ins_test_expired' }],
  ])('%s', async (bank, route, details) => {
    const during = await openApp();
    await during.open({ prevState: 'ConnectStatementsIntro' });
    await linkAt(bank);
    expect(await during.arriveAt(route)).toMatchObject(details);
    expect(getState().pendingAccountInfo.new_accounts).toEqual([]);
    expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('IDLE');
    // The first app has to go before the second is rendered, since the library cleans up between
    // tests, not within one.
    screen.unmount();

    const after = await openApp({ scenario: 'returning', levels: ONBOARDED });
    await after.open();
    await linkAt(bank);
    const params = await after.arriveAt(route);
    expect(params).toMatchObject(details);
    expect(params).not.toHaveProperty('prevScreen');
  });
});

describe('a failed sign-in', () => {
  test.each([
    [
      'Wells Fargo',
      'Wrong user name or password',
      'PlaidDropOffErrorScreen',
      'BankIssueTryAnother',
    ],
    ['Wells Fargo', 'The app was opened through a link', 'LessExpenses', 'ConnectStatementsIntro'],
    ['Capital One', 'The account is locked', 'PreFinicity', 'PreFinicity'],
  ])('%s: %s', async (bank, error, routeDuring, routeAfter) => {
    const during = await openApp({ start: 'LessExpenses' });
    await during.open({ prevState: 'LessExpenses' });
    await failAt(bank, error);
    const params = await during.arriveAt(routeDuring);
    if (routeDuring === 'PreFinicity') expect(params).toMatchObject({ prevState: 'LessExpenses' });
    screen.unmount();

    const after = await openApp({ scenario: 'returning', levels: ONBOARDED });
    await after.open();
    await failAt(bank, error);
    await after.arriveAt(routeAfter);
  });

  test('says what went wrong, and an expired link gets a new token', async () => {
    const { open, arriveAt, sent } = await openApp();
    await open({ prevState: 'ConnectStatementsIntro' });
    const tokens = () => sent.filter(({ url }) => url.includes('create_link_token')).length;
    // Counted after opening, so the token for the first link is not taken for the new one.
    const before = tokens();
    await failAt('PNC', 'The link has expired');
    expect(await arriveAt('PlaidDropOffErrorScreen')).toMatchObject({
      errorCode: 'INVALID_LINK_TOKEN',
      bankName: 'PNC',
      prevScreen: 'ConnectStatementsIntro',
    });
    expect(tokens()).toBe(before + 1);
  });
});

describe('a closed window', () => {
  // Columns: title, start, levels reached, opener, expected route. With SelectAccount reached a
  // close leads back to the opener, and to ConnectStatementsIntro where the opener is missing or
  // unknown.
  test.each([
    ['the first time', 'LessExpenses', [], 'LessExpenses', 'NotComfortableConnectingAccounts'],
    ['from the home for later', 'LinkLater', [], 'LinkLater', 'LinkLater'],
    ['after a link', 'LessExpenses', ['SelectAccount'], 'LessExpenses', 'LessExpenses'],
    [
      'by an opener without a name',
      'LessExpenses',
      ['SelectAccount'],
      undefined,
      'ConnectStatementsIntro',
    ],
    [
      'by an unknown opener',
      'LessExpenses',
      ['SelectAccount'],
      'Nowhere',
      'ConnectStatementsIntro',
    ],
  ])('%s', async (_, start, levels, prevState, expected) => {
    const { open, arriveAt } = await openApp({ start, levels });
    await open({ prevState: prevState as Opener | undefined });
    await press('Close');
    await arriveAt(expected);
  });

  test('opens again for the same wish', async () => {
    const { open, arriveAt } = await openApp({ start: 'LessExpenses', levels: ['SelectAccount'] });
    // The same invokeKey three times: a close must end the wish, or the second open would show no
    // window and Close would not be found.
    for (const _ of [1, 2, 3]) {
      await open({ invokeKey: 'LessExpenses', prevState: 'LessExpenses' });
      await press('Close');
      await arriveAt('LessExpenses');
    }
  });

  test('opens again on a route that was left lying below', async () => {
    const { open, arriveAt, send } = await openApp({ levels: ['SelectAccount'] });
    await open({ invokeKey: 'same' });
    await failAt('PNC', 'The account is locked');
    await arriveAt('PlaidDropOffErrorScreen');
    // The error screen lies above the PlaidLink route that was opened with this key, so the key
    // alone does not tell the two wishes apart.
    await send('GO_TO_PLAID', { invokeKey: 'same' });
    await press('Close');
    await arriveAt('ConnectStatementsIntro');
  });
});

describe('without a connection', () => {
  test('a missing token is told, and the way back is open', async () => {
    const { open, arriveAt } = await openApp({ failing: ['/create_link_token/'] });
    await open({ prevState: 'ConnectStatementsIntro' });
    await press('Go back');
    await arriveAt('ConnectStatementsIntro');
  });

  test('a link that cannot be saved is told, and can be tried again', async () => {
    expectReports('postPlaidDetailsApiError');
    const { open, arriveAt, failing } = await openApp({ failing: ['/create_v2/'] });
    await open({ prevState: 'ConnectStatementsIntro' });
    await linkAt('PNC');
    await screen.findByText(/We will send you an email update/);
    // Nobody hears of what fails without a connection, nor once it is back.
    for (const isOnline of [false, true]) {
      await act(async () => void dispatch(setNetworkStatus(isOnline)));
      expect(screen.queryByText(/We will send you an email update/)).toBeNull();
      screen.getByText('No internet found. Check your connection or try again.');
    }
    await press('Go back');
    await arriveAt('ConnectStatementsIntro');
    failing.clear();
    await open({ prevState: 'ConnectStatementsIntro' });
    await linkAt('PNC');
    await arriveAt('SelectAccount');
  });
});

test('a bank that was linked although the answer was lost goes on to its accounts', async () => {
  const { open, arriveAt, unanswered } = await openApp();
  // Unlike failing, this lets the request take effect and loses just the answer, so the app has to
  // find out that the bank is linked.
  unanswered.add('/create_v2/');
  await open({ prevState: 'ConnectStatementsIntro' });
  await linkAt('PNC');
  await arriveAt('SelectAccount');
});

describe('a renewed login', () => {
  const accountAt = (bank: string) => {
    const found = getState().plaidAccountInfo.plaidAccounts.find(
      ({ plaid_institution }) => plaid_institution.name === bank,
    );
    if (!found) throw new Error(`No account at ${bank}`);
    return found;
  };
  // The public token may come after the account list, hence the wait; the account is then read
  // again, because the store may have replaced the object.
  const relinkParams = async (bank: string): Promise<PlaidLinkParams> => {
    await waitFor(() => expect(accountAt(bank).public_token).toBeTruthy());
    const account = accountAt(bank);
    return { relinkToken: account.public_token, unlinkedAccounts: [account] };
  };

  test.each([false, true])('brings its accounts back (answer lost: %s)', async (isLost) => {
    const app = await openApp({ scenario: 'expired-bank', levels: ONBOARDED });
    const { open, arriveAt, unanswered } = app;
    if (isLost) unanswered.add('/create_accounts/');
    await open(await relinkParams('PNC'));
    await press('Sign in');
    await arriveAt('MyCards');
    expect(accountAt('PNC').unlinked).toBe(false);
    await screen.findByText('1 account(s) successfully re-linked');
  });

  test('keeps the accounts that were to be linked with it', async () => {
    const { open, arriveAt } = await openApp({ scenario: 'expired-bank', levels: ONBOARDED });
    await open();
    await linkAt('Wells Fargo');
    await arriveAt('ExpiredAccountIntervention');
    // The renewal interrupts the first link; accounts from that link must still be pending after
    // it.
    await open(await relinkParams('Wells Fargo'));
    await press('Sign in');
    await arriveAt('MyCards');
    await waitFor(() =>
      expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('READY'),
    );
    expect(getState().pendingAccountInfo.new_accounts).not.toEqual([]);
  });

  test('is done on a page of its own at a bank of the other service', async () => {
    const { open, arriveAt, sent } = await openApp({ scenario: 'returning', levels: ONBOARDED });
    // Set up through the API, without the window: accounts of the other service are linked, the
    // first is unlinked, and the store reads the result.
    const { data } = await postPlaidDetails(null, { source: 'FINICITY' });
    const { accounts } = (await addMultiplePlaidAccounts(data.new_accounts)).data;
    await unlinkAccount(accounts[0].id, { unlink_reason: 'test' });
    await act(async () => dispatch(fetchPlaidAccountInfo()));
    await open(await relinkParams('Capital One'));
    // say does nothing until the WebView is drawn, so the page has to be there before the
    // messages.
    await screen.findByRole('button', { name: 'Close' });
    await act(async () => {
      mockFinicityPage.say?.('{"type":"done"}', '');
      mockFinicityPage.say?.('{"type":"success"}', '');
    });
    await arriveAt('MyCards');
    expect(accountAt('Capital One').unlinked).toBe(false);
    expect(sent.filter(({ url }) => url.endsWith('/create_accounts/'))).toHaveLength(1);
  });

  test('that is closed during onboarding can be tried again', async () => {
    const { open, arriveAt, service } = await openApp({
      scenario: 'expired-bank',
      start: 'ExpiredAccountIntervention',
    });
    const params = await relinkParams('Wells Fargo');
    await open({ ...params, invokeKey: 'first' });
    await press('Close');
    await arriveAt('ExpiredAccountIntervention');
    // Route and flow must both be back, because the next open sends GO_TO_PLAID, which the flow
    // takes in this state.
    expect(service.getState().value).toBe('ExpiredAccountIntervention');
    await open({ ...params, invokeKey: 'second' });
    await press('Sign in');
    await arriveAt('LinkMoreAccounts');
    expect(accountAt('Wells Fargo').auth_refresh_needed).toBe(false);
  });
});

describe('a bank whose second login cuts off the first', () => {
  // Links Chase through the API before the window opens, so the login in the test is the second
  // one.
  const openWithChaseLinked = async (isIOS: boolean, staysOpen = false) => {
    mockDevice.isIOS = isIOS;
    mockSheet.staysOpen = staysOpen;
    const app = await openApp();
    const { data } = await postPlaidDetails({
      accounts: [{ name: 'Checking', mask: '1111', subtype: 'checking' }],
      institution: { institution_id: 'ins_56', name: 'Chase' },
    });
    await addMultiplePlaidAccounts(data.new_accounts);
    await act(async () => dispatch(fetchPlaidAccountInfo()));
    return app;
  };

  test.each([
    ['before the sign-in', true, false],
    ['after it on Android', false, false],
    ['after it where the app cannot close the window', true, true],
  ])('is not linked without a question: %s', async (_, isIOS, staysOpen) => {
    const { open, arriveAt, sent } = await openWithChaseLinked(isIOS, staysOpen);
    const posts = () => sent.filter(({ url }) => url.includes('create_v2')).length;
    // The setup has saved a bank already, so the difference counts and not the total.
    const before = posts();
    await open({ prevState: 'ConnectStatementsIntro' });
    // On iOS the choice of the bank is enough where the app can close the window; elsewhere the
    // user finishes, and the question comes before the saving.
    if (isIOS && !staysOpen) await press('Chase');
    else await linkAt('Chase');
    expect(await arriveAt('OauthDropIntervention')).toMatchObject({
      institutionId: 'ins_56',
      prevState: 'ConnectStatementsIntro',
    });
    expect(posts()).toBe(before);
    expect(screen.queryByRole('button', { name: 'Sign in' })).toBeNull();
  });

  test('lets a link through that was decided there', async () => {
    const { open, arriveAt } = await openWithChaseLinked(true);
    // The flag says that the question has been answered, so the same second login is saved.
    await open({ avoidOauthDrop: true });
    await linkAt('Chase');
    await arriveAt('SelectAccount');
  });
});

test('the onboarding waits while a finished link is being saved', async () => {
  const { open, hold, release, route, arriveAt } = await openApp();
  await open({ prevState: 'ConnectStatementsIntro' });
  hold('/create_v2/');
  await linkAt('PNC');
  await act(async () => void mockBackKey.press?.());
  expect(route()?.name).toBe('PlaidLink');
  await act(async () => release());
  await arriveAt('SelectAccount');
});

test.each([
  ['PNC', 'Your bank was linked.'],
  ['Test: already linked', 'Your bank could not be linked. Please try again.'],
])('after it, who leaves while %s is being saved hears how it ended', async (bank, notice) => {
  const { container, open, hold, release, route, arriveAt } = await openApp({
    scenario: 'returning',
    levels: ONBOARDED,
  });
  // MyCards is opened first, so that leaving by the back key has a screen to return to.
  act(() => container.navigate('MyCards'));
  await open();
  hold('/create_v2/');
  await linkAt(bank);
  await act(async () => void mockBackKey.press?.());
  await arriveAt('MyCards');
  await act(async () => release());
  await screen.findByText(notice);
  expect(route()?.name).toBe('MyCards');
});

test('the back key leaves while the link is still waiting for its token', async () => {
  const { open, arriveAt } = await openApp({
    levels: ['SelectAccount'],
    failing: ['/create_link_token/'],
  });
  await open({ prevState: 'ConnectStatementsIntro' });
  // Without a token no window stands in the way, and the press goes to the screen's own handler.
  await act(async () => {
    mockBackKey.press?.();
  });
  await arriveAt('ConnectStatementsIntro');
});
