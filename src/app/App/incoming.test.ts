/*
 * Checks where links from outside lead: which ones the navigation follows, which wait for sign-in
 * or for the end of the onboarding, and what they do to the year and the buckets. The link and
 * notification modules are replaced by mocks, but the store is real and shared by the tests, so
 * each test starts by resetting it. Most of the navigation tests call followLinks, fire
 * app.initialURL as the levels machine would, let the promises settle, and compare the route names
 * collected in visited.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { type NavigationHandle, updateNavigation } from '@/flows/levels/navigation';
import { expectReports } from '@/platform/crashReporting/testing';
import { getInitialLink, openLink } from '@/platform/links';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { store } from '@/store';
import { type AppFields, createAppFields } from './fields';
import { followLinks, followWaitingLink, preProcessDeeplink } from './incomingLinks';
import { onAttributionLink, onUniversalLink } from './outsideLinks';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories refer to outside
 * variables only if the names begin with "mock".
 */
let mockListener: (url: string) => void = () => {};
jest.mock('@/platform/links', () => ({
  forgetInitialLink: () => {},
  getInitialLink: jest.fn(async () => null),
  canOpenLink: async () => true,
  openLink: jest.fn(),
  subscribeToLinks: (listener: typeof mockListener) => {
    // Each followLinks replaces the listener, so a link sent through mockListener reaches the
    // latest subscriber only.
    mockListener = listener;
    return () => {};
  },
}));
/**
 * Read when the launch notification is asked for, so a test must fill it before it calls
 * followLinks.
 */
const mockNotification = { data: null as object | null };
jest.mock('@/platform/notifications', () => ({
  getLaunchNotification: async () => mockNotification.data,
}));

const { dispatch, getState } = store;
const signIn = () => dispatch(setProfileMultipleFields({ id: 7 }));
const completeOnboarding = () =>
  dispatch({ type: 'SET_LEVEL_REACHED', payload: ['tabBarScreens'] });

const visited: string[] = [];
/**
 * Without a root state the action gets an undefined target; the stub records nothing but the route
 * name.
 */
const navigation = {
  getRootState: () => undefined,
  dispatch: ({ payload }: { payload: { name: string } }) => void visited.push(payload.name),
} as unknown as NavigationHandle;

/**
 * setImmediate fires after the queued promise callbacks, so a chain of awaits on mocks that are
 * already resolved has run to its end.
 */
const settle = () => new Promise(setImmediate);
let app: AppFields;

/** The levels machine leads there. */
const standAt = (value: string) =>
  updateNavigation({}, dispatch, { value, event: { type: 'NEXT' } });

beforeEach(() => {
  // The logout has to come first, or it would undo the sign-in and the completed onboarding.
  dispatch({ type: 'USER_LOGOUT' });
  signIn();
  completeOnboarding();
  visited.length = 0;
  // Last of the store's preparation, so that calls recorded by the dispatches above do not count
  // for the test.
  forgetRecordedCalls();
  app = createAppFields(() => {});
});

// The chat and attribution links are dealt with inside preProcessDeeplink. The last row gets as
// far as its final check, which refuses only on iOS, so it relies on the test device counting as
// iOS.
test.each([
  ['velmor://TAX_PROFILE', true],
  ['velmor://IN_APP_CHAT', false],
  ['https://example.com/x?af_deeplink=true', false],
  ['velmor://?oauth_state_id=1', false],
])('the navigation follows %s: %s', (url, isFollowed) => {
  expect(preProcessDeeplink(url)).toBe(isFollowed);
});

// In the last column a route name means that the link opens at once, 'waits' that its path is kept
// in the store, and 'is over' that neither happens.
test.each([
  ['EnterName', 'TAX_PROFILE', 'waits'],
  ['EnterName', 'SWITCH_YEAR_SCREEN/2025/TAX_PROFILE', 'waits'],
  ['EnterName', 'REVIEW_EXPENSES', 'waits'],
  ['EnterName', 'CSV_EXPENSES_ANALYZED', 'is over'],
  ['EnterName', 'SELECT_ACCOUNT', 'is over'],
  ['ConnectStatementsIntro', 'CSV_EXPENSES_ANALYZED', 'EmailSent'],
  ['SelectAccount', 'SELECT_ACCOUNT', 'SelectAccount'],
  ['AnalyzingExpenses', 'RTO_EXPENSES_ANALYZED', 'RtoNotificationRedirect'],
  ['LinkLater', 'TAX_PROFILE', 'waits'],
  ['LinkLater', 'ACCOUNT_DETAILS', 'AccountDetails'],
  ['LinkLater', 'TAX_RECOMMENDATIONS', 'LinkLater'],
  ['LinkLater', 'CSV_EXPENSES_ANALYZED', 'LinkLater'],
])('of who stands at %s, the link %s: %s', async (step, path, expected) => {
  const reached = step === 'EnterName' ? [] : ['EnterName', 'EmailSent'];
  dispatch({ type: 'SET_LEVEL_REACHED', payload: reached });
  // The links ask for the previous year, so a year that stays the current one shows that a link
  // which opens nothing does not switch the year either.
  dispatch({ type: 'SET_CURRENT_YEAR', payload: APP_CURR_YEAR });
  standAt(step);
  followLinks(app, navigation);
  app.initialURL.fire();
  await settle();
  mockListener(`velmor://${path}?app_year=${APP_PREV_YEAR}`);
  const kept = getState().persistedUserData.pendingDeeplinkPath;
  const outcome = visited[0] ?? (kept ? 'waits' : 'is over');
  expect(outcome).toBe(expected);
  expect(getState().appYear).toBe(visited[0] ? APP_PREV_YEAR : APP_CURR_YEAR);

  visited.length = 0;
  // The link's arrival has set app.mayLinkWait, yet the kept path must not open during the
  // onboarding, nor on PossibleCards after it. Only tabBarScreens lets it through, and where
  // nothing was kept, nothing opens.
  followWaitingLink(app, 'LinkMoreAccounts');
  expect(visited).toEqual([]);
  completeOnboarding();
  followWaitingLink(app, 'PossibleCards');
  expect(visited).toEqual([]);
  followWaitingLink(app, 'tabBarScreens');
  expect(visited).toHaveLength(kept ? 1 : 0);
});

test.each([
  [String(APP_CURR_YEAR), APP_CURR_YEAR, 0],
  [String(APP_PREV_YEAR), APP_PREV_YEAR, 1],
  ['junk', APP_PREV_YEAR, 1],
  ['', APP_PREV_YEAR, 1],
])('app_year=%s selects %i and leaves %i steps to undo', (text, year, steps) => {
  expectReports('YEAR_NOT_SUPPORTED');
  // Starting from the previous year with one undo step, only a real change of year empties the
  // stack. 'junk' becomes NaN and is reported as unsupported; the empty text and the unchanged
  // year return before that.
  dispatch({ type: 'SET_CURRENT_YEAR', payload: APP_PREV_YEAR });
  dispatch({ type: 'PUSH_UNDO_STACK_CARD', ids: [1], prevData: {} });
  preProcessDeeplink(`velmor://TAX_PROFILE?app_year=${text}`);
  expect(getState().appYear).toBe(year);
  expect(getState().transactionsData.undoCardStack).toHaveLength(steps);
});

test('the first link waits for the levels machine, and a later one wins over it', async () => {
  jest.mocked(getInitialLink).mockResolvedValueOnce('velmor://TAX_PROFILE');
  followLinks(app, navigation);
  await settle();
  // Nothing listens for redirects yet, so followLink stores this link in
  // app.initialLocationFromDeeplinks, which is preferred to the launch link once initialURL fires.
  mockListener('velmor://ReferAndEarnInvite');
  await settle();
  expect(visited).toEqual([]);
  app.initialURL.fire();
  await settle();
  expect(visited).toEqual(['ReferAndEarnInvite']);
  // The redirect listener is in place by now, so the link opens synchronously and needs no settle.
  mockListener('velmor://ACCOUNT_DETAILS');
  expect(visited).toEqual(['ReferAndEarnInvite', 'AccountDetails']);
});

const button = (deeplink: string) => [{ first: { deeplink } }, { first: { deeplink: 'X' } }];
// An empty or malformed button list does not fall back to the route beside it, and a route that is
// not text leads nowhere instead of throwing.
test.each([
  [{ source: 'webengage', cta_list: button('velmor://TAX_PROFILE') }, ['TaxProfile']],
  [{ notificationInfo: { route: 'ACCOUNT_DETAILS' } }, ['AccountDetails']],
  [{ source: 'webengage', cta_list: [], notificationInfo: { route: 'TAX_PROFILE' } }, []],
  [{ source: 'webengage', cta_list: 'junk' }, []],
  [{ notificationInfo: { route: 7 } }, []],
])('the notification %j, whose tap opened the app, leads to %j', async (data, routes) => {
  mockNotification.data = data;
  followLinks(app, navigation);
  app.initialURL.fire();
  await settle();
  expect(visited).toEqual(routes);
  // beforeEach does not reset this, and later tests would find the data as their launch link.
  mockNotification.data = null;
});

test('a start without a link opens the kept one, once there is a screen for it', async () => {
  followLinks(app, navigation);
  app.initialURL.fire();
  await settle();
  mockListener('velmor://NOT_A_SCREEN');
  expect(getState().persistedUserData.pendingDeeplinkPath).toBe('NOT_A_SCREEN');

  dispatch({ type: 'SAVE_NEW_PERSISTED_DATA', path: 'pendingDeeplinkPath', data: 'TAX_PROFILE' });
  // Fresh fields stand for a new process: they have no redirect listener, so followLinks looks for
  // a first link again, finds none and turns to the kept path.
  const next = createAppFields(() => {});
  followLinks(next, navigation);
  next.initialURL.fire();
  await settle();
  expect(visited).toEqual(['TaxProfile']);
  expect(getState().persistedUserData.pendingDeeplinkPath).toBeNull();
});

test('a link followed while signed out opens once the next person has been placed', async () => {
  dispatch({ type: 'USER_LOGOUT' });
  followLinks(app, navigation);
  app.initialURL.fire();
  await settle();
  mockListener(`velmor://TAX_PROFILE?app_year=${APP_PREV_YEAR}`);
  followWaitingLink(app, 'LandingLogin');
  expect(visited).toEqual([]);

  signIn();
  completeOnboarding();
  dispatch({ type: 'SET_CURRENT_YEAR', payload: APP_CURR_YEAR });
  // Everything but the route now allows the link, so WelcomeBack is refused by the list of level
  // routes alone. The repeated tabBarScreens below shows that the link opens just once.
  followWaitingLink(app, 'WelcomeBack');
  expect(visited).toEqual([]);
  followWaitingLink(app, 'tabBarScreens');
  followWaitingLink(app, 'tabBarScreens');
  expect(visited).toEqual(['TaxProfile']);
  expect(getState().appYear).toBe(APP_PREV_YEAR);
});

test.each([
  ['velmor://TAX_PROFILE', 'velmor://TAX_PROFILE', 0],
  ['https://example.com/a', undefined, 1],
  ['no link at all', undefined, 1],
])('the universal link "%s" is kept as %s', async (url, kept, openedOutside) => {
  // The rows share this mock, so its count has to start from zero. The same address is then sent
  // twice, and an outside one must open both times.
  jest.mocked(openLink).mockClear();
  onUniversalLink(app, url);
  onUniversalLink(app, url);
  await settle();
  expect(app.initialLocationFromDeeplinks).toBe(kept);
  expect(openLink).toHaveBeenCalledTimes(openedOutside * 2);
});

// The unfinished escape '%2' cannot be decoded, so no link is kept, but the other fields are still
// read: 'ads|spring' splits into media source and campaign.
test('an attribution link with a broken escape still tells where the user comes from', () => {
  onAttributionLink(app, {
    deepLinkStatus: 'FOUND',
    data: {
      deep_link_value: 'RateUs%2',
      deep_link_sub2: 'GIGMOOR',
      deep_link_sub3: 'ads|spring',
      deep_link_sub4: 'preSignup-13|plaid-99',
    },
  });
  expect(app.initialLocationFromDeeplinks).toBeUndefined();
  expect(getState().deeplinkInfo).toMatchObject({
    mediaSource: 'ads',
    campaign: 'spring',
    affiliateType: 'GIGMOOR',
  });
  expect(getState().bucketInfo).toMatchObject({
    preSignupBucketId: 13,
    connectStatementBucketId: 6,
  });
});

test('an attribution result without a link changes nothing', () => {
  const before = getState();
  onAttributionLink(app, { deepLinkStatus: 'NOT_FOUND', data: { deep_link_sub3: 'ads|x' } });
  // Compared by identity: the store keeps the same state object only if no reducer changed
  // anything.
  expect(getState()).toBe(before);
  expect(recordedCalls()).toEqual([]);
});
