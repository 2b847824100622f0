/*
 * Follows a link through its stages: cutting off the prefix, resolving the path into a navigation
 * state, turning that state into an action, and keeping a path that has no screen yet. The helper
 * `opened` flattens a nested state into one string and one parameter object, so a table row can
 * describe a whole result. The pending link tests pass in a mock setter and read its calls, while
 * `events` reads the analytics calls recorded since the last clearing.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { environmentConfig } from '@/constants/buildConfig';
import { device } from '@/platform/device';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { answerRequests } from '@/services/api/testing';
import '@/store';
import { expectReports } from '@/platform/crashReporting/testing';
import { getPendingDeeplinkUrl, setPendingDeeplinkPath } from './pendingLink';
import { createPrefixes, isOwnLink, pathOfLink } from './prefixes';
import { actionOfState, resolvePath } from './resolvePath';

// One row of the last table logs `InvalidPendingDeeplink` and the next expects none, so calls left
// over from an earlier test would make it fail.
beforeEach(forgetRecordedCalls);

type State = PartialState<NavigationState> | undefined;

/** The opened routes from the outside in, and the parameters of the innermost. */
const opened = (path: string) => {
  const names: string[] = [];
  let params: unknown;
  // Goes one navigator deeper on each turn. A path without a screen skips the loop and leaves the
  // route as ''.
  for (let state: State = resolvePath(path); state; ) {
    // The last route is the one on top; an initial route may lie beneath it in the same state.
    const route = state.routes[state.routes.length - 1];
    names.push(route.name);
    params = route.params;
    state = route.state as State;
  }
  // An empty object still counts as parameters, which is why the `QTC?screen=ShowQTCalculation`
  // row expects {}.
  return { route: names.join(' > '), ...(params ? { params } : {}) };
};

/**
 * Each row holds a path, the expected route chain and the innermost parameters. A number that
 * cannot be parsed becomes undefined, names such as `screen` and `onDone` are removed from the
 * query, and a pipe stands for a slash inside a nested link, as a real slash would end the
 * segment.
 */
const paths: [string, string, object?][] = [
  ['POSSIBLE/notificationTxnId/42', 'PossibleCards', { notificationTxnId: 42 }],
  ['POSSIBLE/notificationTxnId', 'PossibleCards', { notificationTxnId: undefined }],
  ['POSSIBLE/notificationTxnId/abc', 'PossibleCards', { notificationTxnId: undefined }],
  ['CLASSIFICATION_STATUS_BUCKETS', 'tabBarScreens > Home > HomeScreen'],
  ['FILE_TAX_RETURN', 'FileTaxReturn'],
  ['SHARE_DOCUMENTS', 'FileTaxReturn > FileTaxDocumentIntro'],
  ['FILE_TAX_RETURN/LINK_ACCOUNT', 'FileTaxReturn > FileTaxReturnLinkAccount'],
  ['REVIEW_ESIGN_ESIGN_SUCCESS/7', 'FileTaxReturn > FileTaxEsignSuccess', { docId: 7 }],
  ['DYNAMIC_WEBVIEW/a%2Fb%3Fc', 'DynamicDeeplinkWebViewRedirect', { webPath: 'a/b?c' }],
  ['DYNAMIC_WEBVIEW/100%25', 'DynamicDeeplinkWebViewRedirect', { webPath: '100%' }],
  ['RateUs/profile', 'AppRateAndFeedback', { flowType: 'profile' }],
  ['ManageReminder', 'velmor.ManageReminder.SetupMyReminder'],
  ['CPA_CENTER_CALENDLY/5/6', 'CPACenter > CpaCenterCalendly', { question_id: 5, message_id: 6 }],
  ['CPA_CENTER_QUERIES/CPA_MESSAGE_CENTER', 'CPACenter > CpaMessageCenter'],
  [
    'CPA_CENTER_QUERIES/TAX_CPA_RESPONSE/123',
    'CPACenter > CpaCenterResponse',
    { question_id: 123 },
  ],
  ['FILE_TAX_RETURN/SHARE_DOCUMENTS', 'FileTaxReturn > FileTaxDocumentIntro'],
  [
    'SWITCH_YEAR_SCREEN/2025/CPA_CENTER_CALENDLY|5|6',
    'SwitchYearScreen',
    { switchToYear: 2025, nextScreenDeepLink: '/CPA_CENTER_CALENDLY/5/6' },
  ],
  ['DEDUCTION_SUMMARY/2023/4', 'DeductionSummary', { year: 2023, month: 4 }],
  [
    'DEDUCTION_SUMMARY/2023/4?screen=CategoryDeduction&params=x&note=y',
    'DeductionSummary',
    { year: 2023, month: 4, note: 'y' },
  ],
  ['QTC?screen=ShowQTCalculation', 'QtcFlow', {}],
  [
    'FILE_TAX_RETURN/REVIEW_TAX_PROFILE?onDone=x&title=y',
    'FileTaxReturn > FileTaxReviewTaxProfile',
    { title: 'y' },
  ],
  ['NOT_A_SCREEN', ''],
  ['LINK_ACCOUNT', ''],
  ['RateUs/%zz', ''],
  ['', ''],
];

test('only developers open any screen by its name', () => {
  // The JSON has to be escaped to survive as a single query value.
  const path = `?screen=LaterCardScreen&params=${encodeURIComponent('{"merchant_name":"Uber"}')}`;
  expect(opened(path)).toEqual({ route: 'LaterCardScreen', params: { merchant_name: 'Uber' } });
  expect(opened('?screen=Nowhere').route).toBe('');
  // Broken JSON opens nothing at all, not the screen without its parameters.
  expect(opened('?screen=MyCards&params={').route).toBe('');
  // The same path that opened a screen above must resolve to nothing once the environment is Prod.
  const environment = jest.replaceProperty(environmentConfig, 'environment', 'Prod');
  expect(opened(path).route).toBe('');
  environment.restore();
});

// Rows are padded to three values because Jest hands its `done` callback to a test function that
// takes more arguments than the row has, and that would arrive as `params`.
test.each(paths.map(([path, route, params]) => [path, route, params]))(
  'the path "%s" opens "%s"',
  (path, route, params) => {
    expect(opened(path)).toEqual({ route, ...(params && { params }) });
  },
);

test('a link goes back to a screen that is open already', () => {
  const action = actionOfState(resolvePath('CLASSIFICATION_STATUS_BUCKETS')!);
  // `pop` has to appear at every level that names a screen, so two nested levels are checked here.
  expect(action).toMatchObject({
    type: 'NAVIGATE',
    payload: { name: 'tabBarScreens', pop: true, params: { screen: 'Home', pop: true } },
  });
});

/**
 * Two hosts give three prefixes, counting the app's own scheme; hosts left out add none.
 */
const prefixes = createPrefixes({ email: 'mail.example.com', webApp: 'app.example.com' });

// Path and ownership are separate answers. The unsubscribe page shares the mail host but lies
// outside /email/open, so it is owned yet has no path. An owned link without a path part gives '',
// not undefined. In the longer host, the text after the known prefix starts with a dot and not
// with a slash, "?" or "#", so it does not match.
test.each([
  ['velmor://QTC', 'QTC', true],
  ['https://mail.example.com/email/open/QTC', 'QTC', true],
  ['https://mail.example.com/unsubscribe', undefined, true],
  ['https://app.example.com/POSSIBLE/notificationTxnId/1', 'POSSIBLE/notificationTxnId/1', true],
  ['https://app.example.com', '', true],
  ['https://app.example.com.evil.org/QTC', undefined, false],
  ['https://example.org/QTC', undefined, false],
  ['no link at all', undefined, false],
])('of the link %s the path is %s', (url, path, isOwn) => {
  expect(pathOfLink(url, prefixes)).toBe(path);
  expect(isOwnLink(url, prefixes)).toBe(isOwn);
});

const events = () =>
  recordedCalls('firebaseAnalytics').map(
    ({ args }) => (args[1] as { short_desc?: string }).short_desc,
  );

test('a path without a screen is kept once, and opened by the version that has one', () => {
  const setPendingDeeplink = jest.fn();
  const path = 'NOT_A_SCREEN';
  setPendingDeeplinkPath({ path, pendingDeeplinkPath: null, setPendingDeeplink });
  setPendingDeeplinkPath({ path, pendingDeeplinkPath: path, setPendingDeeplink });
  setPendingDeeplinkPath({ path: '', pendingDeeplinkPath: null, setPendingDeeplink });
  // Of the three calls only the first gets through: the second path is already kept and the third
  // is empty.
  expect(setPendingDeeplink.mock.calls).toEqual([[path]]);

  const pendingDeeplinkPath = 'QTC';
  // A path that resolves returns before the version check, so a null version does not matter here.
  const url = getPendingDeeplinkUrl({
    pendingDeeplinkPath,
    setPendingDeeplink,
    latestAppVersion: null,
  });
  expect(url).toBe('velmor://QTC');
  expect(setPendingDeeplink).toHaveBeenLastCalledWith(null);
});

// In the first two rows the backend's version contradicts the store's, so they fail if the store's
// answer is ignored. Null data makes the store lookup throw, which leaves the backend's version to
// decide.
test.each([
  ['the store has a newer version', { results: [{ version: '99.0' }] }, device.appVersion, false],
  ['this is the newest', { results: [{ version: device.appVersion }] }, '99.0', true],
  ['the store does not answer and the backend knows none newer', null, device.appVersion, true],
  ['the store does not answer and the backend knows a newer one', null, '99.0', false],
])('when %s a useless path goes: %s', async (_, data, latestAppVersion, isDropped) => {
  expectReports('CompareAppVersionError');
  answerRequests(() => ({ data }));
  const setPendingDeeplink = jest.fn();
  const pendingDeeplinkPath = 'NOT_A_SCREEN';
  const pending = { pendingDeeplinkPath, setPendingDeeplink };
  expect(getPendingDeeplinkUrl({ ...pending, latestAppVersion })).toBeNull();
  // The version check goes on after the function has returned null; this wait lets its promises
  // settle before the setter is examined.
  await new Promise(setImmediate);
  expect(setPendingDeeplink.mock.calls).toEqual(isDropped ? [[null]] : []);
  expect(events().includes('InvalidPendingDeeplink')).toBe(isDropped);
});
