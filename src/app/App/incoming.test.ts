import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { NavigationHandle } from '@/flows/levels/navigation';
import { expectReports } from '@/platform/crashReporting/testing';
import { getInitialLink, openLink } from '@/platform/links';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { store } from '@/store';
import { type AppFields, createAppFields } from './fields';
import { followLinks, followWaitingLink, preProcessDeeplink } from './incomingLinks';
import { onAttributionLink, onUniversalLink } from './outsideLinks';

let mockListener: (url: string) => void = () => {};
jest.mock('@/platform/links', () => ({
  getInitialLink: jest.fn(async () => null),
  canOpenLink: async () => true,
  openLink: jest.fn(),
  subscribeToLinks: (listener: typeof mockListener) => {
    mockListener = listener;
    return () => {};
  },
}));
const mockNotification = { data: null as object | null };
jest.mock('@/platform/notifications', () => ({
  getLaunchNotification: async () => mockNotification.data,
}));

const { dispatch, getState } = store;
const signIn = () => dispatch(setProfileMultipleFields({ id: 7 }));
const completeOnboarding = () =>
  dispatch({ type: 'SET_LEVEL_REACHED', payload: ['tabBarScreens'] });

const visited: string[] = [];
const navigation = {
  getRootState: () => undefined,
  dispatch: ({ payload }: { payload: { name: string } }) => void visited.push(payload.name),
} as unknown as NavigationHandle;

const settle = () => new Promise(setImmediate);
let app: AppFields;

beforeEach(() => {
  dispatch({ type: 'USER_LOGOUT' });
  signIn();
  visited.length = 0;
  forgetRecordedCalls();
  app = createAppFields(() => {});
});

test.each([
  ['velmor://POSSIBLE/notificationTxnId/1', false, true],
  ['velmor://TAX_PROFILE', true, true],
  ['velmor://SWITCH_YEAR_SCREEN/2025/TAX_PROFILE', true, true],
  ['velmor://SWITCH_YEAR_SCREEN/2025/FILE%5FTAX%5FRETURN', false, true],
  ['velmor://SWITCH_YEAR_SCREEN/2025/FILE%255fTAX%255fRETURN?a=%zz', false, true],
  ['velmor://IN_APP_CHAT', false, false],
  ['https://example.com/x?af_deeplink=true', false, false],
  ['velmor://?oauth_state_id=1', false, false],
])('%s is followed before onboarding: %s, after it: %s', (url, before, after) => {
  expect(preProcessDeeplink(url)).toBe(before);
  completeOnboarding();
  expect(preProcessDeeplink(url)).toBe(after);
});

test.each([
  [String(APP_CURR_YEAR), APP_CURR_YEAR, 0],
  [String(APP_PREV_YEAR), APP_PREV_YEAR, 1],
  ['junk', APP_PREV_YEAR, 1],
  ['', APP_PREV_YEAR, 1],
])('app_year=%s selects %i and leaves %i steps to undo', (text, year, steps) => {
  expectReports('YEAR_NOT_SUPPORTED');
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
  mockListener('velmor://ReferAndEarnInvite');
  await settle();
  expect(visited).toEqual([]);
  app.initialURL.fire();
  await settle();
  expect(visited).toEqual(['ReferAndEarnInvite']);
  mockListener('velmor://ACCOUNT_DETAILS');
  expect(visited).toEqual(['ReferAndEarnInvite', 'AccountDetails']);
});

const button = (deeplink: string) => [{ first: { deeplink } }, { first: { deeplink: 'X' } }];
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
  mockNotification.data = null;
});

test('a start without a link opens the kept one, once there is a screen for it', async () => {
  followLinks(app, navigation);
  app.initialURL.fire();
  await settle();
  mockListener('velmor://NOT_A_SCREEN');
  expect(getState().persistedUserData.pendingDeeplinkPath).toBe('NOT_A_SCREEN');

  dispatch({ type: 'SAVE_NEW_PERSISTED_DATA', path: 'pendingDeeplinkPath', data: 'TAX_PROFILE' });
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
  dispatch({ type: 'SET_CURRENT_YEAR', payload: APP_CURR_YEAR });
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
  jest.mocked(openLink).mockClear();
  onUniversalLink(app, url);
  onUniversalLink(app, url);
  await settle();
  expect(app.initialLocationFromDeeplinks).toBe(kept);
  expect(openLink).toHaveBeenCalledTimes(openedOutside * 2);
});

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
  expect(getState()).toBe(before);
  expect(recordedCalls()).toEqual([]);
});
