/*
 * Opens web app pages through the redirect screen, with a mock in place of the web view, and
 * checks what the app lets a page do. `openPage` returns the app's helpers plus `report`, which
 * plays a page moving to an address, and `isLeft`, which tells whether the restart time has
 * changed since opening. The mock keeps its latest props in `mockPage`, so the tests can call the
 * handlers as a web view would. The cases run from steering by address to silent pages, failed
 * loads and a missing token.
 */
import { act, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '@/app/testing';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { credentialStore } from '@/platform/credentialStore';
import { getAuthToken } from '@/services/storage/authToken';
import { SET_CURRENT_YEAR, SET_LEVEL_REACHED } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

const mockPage: { props?: WebViewProps; goBack: jest.Mock } = { goBack: jest.fn() };
jest.mock('react-native-webview', () => {
  // Jest hoists the mock above the imports, so React is required inside the factory. `mockPage`
  // may be used from outside because its name begins with `mock`.
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: (props: WebViewProps & { ref: unknown }) => {
      mockPage.props = props;
      // The screen reaches its page through a ref, so the mock has to offer the same methods on
      // it.
      useImperativeHandle(props.ref, () => ({ goBack: mockPage.goBack, injectJavaScript() {} }));
      return null;
    },
  };
});

const BASE = VelmorWebConfig.baseUrl;
const addressOfPage = () => (mockPage.props?.source as { uri: string } | undefined)?.uri;
const restartedAt = () => getState().lastRestartedMachineTime;

const openPage = async (webPath = 'app-tools', options = {}) => {
  const onComplete = jest.fn();
  const params = { webPath, onComplete };
  const app = await openScreen('DynamicDeeplinkWebViewRedirect', params, options);
  // Taken once the screen is open, so that a restart during opening would not count as leaving the
  // page.
  const before = restartedAt();
  return {
    ...app,
    onComplete,
    isLeft: () => restartedAt() !== before,
    /** The page moves to this address, which the view tells when loading starts and ends. */
    report: (address: string) =>
      act(async () => {
        // '?step=1' becomes `${BASE}/app-tools?step=1`, a move within the same page; a full
        // address is used as it is.
        const event = { url: address.startsWith('?') ? `${BASE}/app-tools${address}` : address };
        // The same address comes twice, as for a real load, so whatever should happen once is
        // tested against a repeat.
        for (const loading of [true, false])
          mockPage.props?.onNavigationStateChange?.({ ...event, loading } as never);
        await app.session.settled();
      }),
  };
};

beforeEach(() => {
  mockPage.props = undefined;
  mockPage.goBack.mockClear();
});

test('a page stands alone, knows its person, and no link steers the app through it', async () => {
  // Two commands are written in disguise: URL parsing drops the newline, which gives
  // `navigationScreen`, and `%66low` decodes to `flow`. With those and `close_status` removed,
  // only `a` and the fragment remain. The space in `a` may be written back as '%20' or '+', so the
  // check allows both.
  const { routes, pressBack } = await openPage(
    'app-tools?a=b%20c&close_status=true&navigation\nScreen=ExportData&%66low=SetAside#end',
  );
  expect(routes()).toEqual(['DynamicDeeplinkWebView']);
  expect(addressOfPage()).toMatch(/\/app-tools\?a=b(%20|\+)c#end$/);
  const [, token] = (await getAuthToken())?.split(' ') ?? [];
  expect(mockPage.props).toMatchObject({ incognito: true });
  expect(mockPage.props?.injectedJavaScript).toContain(`"token", ${JSON.stringify(token)}`);
  expect(mockPage.props?.injectedJavaScript).toContain('"isOnboardingComplete", "true"');
  expect(getState().app.codepushAllowRestart).toBe(false);
  // Back goes to the page's own history and leaves the navigator alone.
  await pressBack();
  expect(mockPage.goBack).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['DynamicDeeplinkWebView']);
});

test('a page opens screens, again after a return, and closes itself once', async () => {
  const { routes, report, container, onComplete, isLeft, sent } = await openPage();
  await report('?navigationScreen=ExportData&dontReplace=true');
  expect(routes()).toEqual(['DynamicDeeplinkWebView', 'ExportData']);
  // Regaining focus lets the page give commands again; otherwise the closing below would be
  // ignored as already handled.
  act(() => container.goBack());
  expect(routes()).toEqual(['DynamicDeeplinkWebView']);

  sent.length = 0;
  // `NoSuchScreen` is no known route, so the address falls through to `close_status`. `onComplete`
  // still gets the whole query, unknown screen included.
  await report('?close_status=true&flow=SetAside&navigationScreen=NoSuchScreen');
  expect(onComplete.mock.calls).toEqual([
    [{ get: { close_status: 'true', flow: 'SetAside', navigationScreen: 'NoSuchScreen' } }],
  ]);
  expect(isLeft()).toBe(true);
  // Two visits for one address: the visit is posted before the check for a handled load, and so
  // for both reports. Closing comes after that check and happens once.
  const visits = sent.filter(({ url }) => url.includes('screen_visited'));
  expect(visits).toHaveLength(2);
});

// A record becomes the route's parameters. An array or broken JSON is dropped, and the screen
// opens without any.
test.each([
  ['{"year":2026}', { year: 2026 }],
  ['[1]', undefined],
  ['{broken', undefined],
])('a page replaces itself by a screen with the parameters %s', async (text, params) => {
  const { route, report } = await openPage();
  await report(`?navigationScreen=MyTaxJourney&navigationParam=${encodeURIComponent(text)}`);
  expect(route()).toMatchObject({ name: 'MyTaxJourney' });
  expect(route()?.params).toEqual(params);
});

test('pages of others are not obeyed', async () => {
  const { routes, report, isLeft } = await openPage();
  dispatch({ type: SET_CURRENT_YEAR, payload: APP_CURR_YEAR });
  // The second origin begins with the web app's own, so comparing prefixes would let it through;
  // only equal origins are obeyed.
  for (const origin of ['https://evil.test', `${new URL(BASE).origin}.evil.test`])
    await report(`${origin}/?close_status=true&navigationScreen=ExportData&switchYear=2025`);
  expect(routes()).toEqual(['DynamicDeeplinkWebView']);
  expect(isLeft()).toBe(false);
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});

// Selecting a year empties the undo stack, so the count of steps shows whether a selection took
// place. It does for the previous year alone: the current year is selected already, 1999 is not
// supported, and 'junk' is no number.
test.each([
  [String(APP_PREV_YEAR), APP_PREV_YEAR, 0],
  [String(APP_CURR_YEAR), APP_CURR_YEAR, 1],
  ['1999', APP_CURR_YEAR, 1],
  ['junk', APP_CURR_YEAR, 1],
])('the page year %s selects %i and leaves %i steps to undo', async (text, year, steps) => {
  const { report } = await openPage();
  dispatch({ type: SET_CURRENT_YEAR, payload: APP_CURR_YEAR });
  dispatch({ type: 'PUSH_UNDO_STACK_CARD', ids: [1], prevData: {} });
  await report(`?switchYear=${text}`);
  expect(getState().appYear).toBe(year);
  expect(getState().transactionsData.undoCardStack).toHaveLength(steps);
});

test('who has no bank yet is asked for one after the page has closed', async () => {
  const { report, routes, sent } = await openPage('webapp/set-aside-flow/home', {
    scenario: 'onboarding',
  });
  // The last level counts: with 'EmailSent' there, closing the page adds the level that asks for a
  // bank.
  await act(async () => dispatch({ type: SET_LEVEL_REACHED, payload: ['EnterName', 'EmailSent'] }));
  // During onboarding a page cannot open screens. The ignored request does not count as handled
  // either, so the closing that follows still works.
  await report('?navigationScreen=ExportData');
  expect(routes()).toEqual(['DynamicDeeplinkWebView']);
  await report('?close_status=true');
  expect(getState().levelsReached.levelsReached?.at(-1)).toBe('ConnectStatementsIntro');
  expect(sent.filter(({ url }) => url.includes('levels_completed')).at(-1)).toMatchObject({
    data: { level: 'ConnectStatementsIntro', allow_duplicate: true },
  });
  // Saved when this path was opened, not by closing the page.
  expect(getState().persistedUserData.dynamicDeeplinkWebViewPopUpVersion).toBe(2);
});

// The first four climb out of the web app: plainly, percent-encoded, split by a tab that URL
// parsing drops, and with backslashes. They end at its root. In the last one the dots belong to a
// name or to the query, so the path is kept.
test.each([
  ['../api/users/', ''],
  ['app-tools/..%2F..%2Fapi', ''],
  ['.\t./api', ''],
  ['\\..\\api', ''],
  ['a..b/c?next=../d', 'a..b/c?next=../d'],
])('the path %j stays within the web app', async (webPath, path) => {
  await openPage(webPath);
  expect(addressOfPage()).toBe(`${BASE}/${path}`);
});

test('a page that says nothing gets a way out', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  const { press, report, isLeft } = await openPage();
  const wait = () => act(async () => jest.advanceTimersByTime(8000));
  await report('?step=1');
  // The page speaks before it has loaded, and the message still counts: no countdown starts, and
  // after eight seconds there is no Close button.
  await act(async () => {
    mockPage.props?.onMessage?.({
      nativeEvent: { data: 'ready', url: `${BASE}/app-tools` },
    } as never);
    mockPage.props?.onLoad?.({} as never);
  });
  await wait();
  expect(screen.queryByText('Close')).toBeNull();

  // A new path starts unheard, whatever the page before has said, so eight seconds of silence now
  // bring up the button.
  await report(`${BASE}/terms`);
  await wait();
  await press('Close');
  expect(isLeft()).toBe(true);
  jest.useRealTimers();
});

test('a page that cannot be loaded can be tried again or left', async () => {
  const { press, isLeft } = await openPage();
  await act(async () => mockPage.props?.onError?.({} as never));
  // Emptied so that the address below can only come from a web view rendered after Retry.
  mockPage.props = undefined;
  await press('Retry');
  expect(addressOfPage()).toBe(`${BASE}/app-tools`);
  await act(async () => mockPage.props?.onError?.({} as never));
  expect(isLeft()).toBe(false);
  await press('Close');
  expect(isLeft()).toBe(true);
});

test.each([
  ['back to the screen before', 'ComingSoon' as const, ['ComingSoon'], false],
  ['to where the person stands', null, ['DynamicDeeplinkWebViewRedirect'], true],
])('without a token the way leads %s', async (_, below, left, isRestarted) => {
  expectReports('DynamicDeeplinkWebViewRedirectTokenError');
  const get = jest.spyOn(credentialStore, 'get');
  const start = restartedAt();
  // With `below` null the redirect is the first route and has nothing to go back to, so the app
  // restarts instead. The spy passes calls through until `before` makes it answer null.
  const { routes } = await openScreen(
    'DynamicDeeplinkWebViewRedirect',
    { webPath: 'app-tools' },
    { below, before: () => void get.mockResolvedValue(null) },
  );
  get.mockRestore();
  expect(routes()).toEqual(left);
  expect(screen.queryByText('Tools')).toBeNull();
  expect(restartedAt() !== start).toBe(isRestarted);
});
