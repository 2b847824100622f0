/*
 * Exercises the web view screen from the page's side, with the native web view replaced by a stub
 * that records its props. Messages go in through the recorded onMessage, and scripts meant for the
 * page are run against a small imitation of a browser window. The store, the back button handlers
 * and the message handling are the real ones, so the tests see actual state changes. As the store
 * and the recorder outlive a single test, each one starts with a logout and counts crash reports
 * from its own beginning.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { recordedCalls } from '@/platform/recorder';
import { persistor, store } from '@/store';
import { SET_DEEPLINK_INFO } from '@/store/actionTypes';
import { setGoToOnboardingQuestionsInWebview } from '@/store/slices/app';
import { WelcomeWebView } from '.';

const ORIGIN = 'http://localhost:4180';
const PAGE = `${ORIGIN}/website/webview-screens/redirect?`;

type PageProps = {
  source: { uri: string };
  injectedJavaScript: string;
  onMessage: (event: { nativeEvent: { data: unknown; url: string } }) => void;
  onShouldStartLoadWithRequest: (request: { url: string; isTopFrame?: boolean }) => boolean;
};
/**
 * Holds the props of the latest render, so a test always talks to the current handlers. The mock
 * prefix is needed: Jest lifts jest.mock above the other code and lets its factory refer only to
 * outside variables named this way.
 */
let mockPage: PageProps;
const mockInjected = jest.fn();
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: (props: PageProps & { ref: unknown }) => {
      mockPage = props;
      // Gives the screen's ref the one method the stub offers, so injected scripts land in a mock
      // instead of a page.
      useImperativeHandle(props.ref, () => ({ injectJavaScript: mockInjected }));
      return null;
    },
  };
});
const mockOpenLink = jest.fn(async (_url: string) => {});
jest.mock('@/platform/links', () => ({ openLink: (url: string) => mockOpenLink(url) }));
const mockExit = jest.fn();
// Registration keeps the real handler list, which is why runHandlers can stand for a press of the
// back button. Leaving the app is the part that is stubbed.
jest.mock('@/platform/hardwareBack', () => ({
  onHardwareBack: jest.requireActual('@/platform/hardwareBack/handlers').addHandler,
  exitApp: () => mockExit(),
}));

const { dispatch, getState } = store;
const send = jest.fn();

const open = () =>
  render(
    <Provider store={store}>
      <WelcomeWebView send={send} />
    </Provider>,
  );
const deliver = (data: unknown, url = PAGE) =>
  act(() => mockPage.onMessage({ nativeEvent: { data, url } }));
/**
 * Builds the wire format, the event and its data as JSON with __s__ between them: say('EXIT_APP')
 * delivers "EXIT_APP"__s__"", quotes included.
 */
const say = (event: string, data: unknown = '', url?: string) =>
  deliver(`${JSON.stringify(event)}__s__${JSON.stringify(data)}`, url);

/** What a page of this origin finds in its storage and hears after a script has run in it. */
const runInPage = (script: string, origin = ORIGIN) => {
  const stored: Record<string, string> = {};
  const heard: [string, unknown][] = [];
  // One object plays both window and document, so a script may dispatch its event on either and it
  // is heard here.
  const window = {
    location: { origin },
    localStorage: {
      setItem: (key: string, value: string) => Object.assign(stored, { [key]: value }),
    },
    dispatchEvent: (event: { type: string; data: unknown }) => heard.push([event.type, event.data]),
  };
  class MessageEvent {
    data: unknown;
    constructor(
      public type: string,
      init: { data: unknown },
    ) {
      this.data = init.data;
    }
  }
  // The parameter names shadow the globals, so the script finds the imitation under the names it
  // would use in a browser.
  new Function('window', 'document', 'MessageEvent', script)(window, window, MessageEvent);
  return { stored, heard };
};

/** The crash reports without an error since the start of the test, with their message. */
const reported = () =>
  recordedCalls('crashReporting')
    .filter(({ operation }) => operation === 'captureMessage')
    .map(({ args }) => args[0])
    .slice(before);
let before = 0;

// Waits for the restored state before the first dispatch, so that a late restore cannot mix with
// what a test sets up.
beforeAll(() => persistor.restored);
beforeEach(() => {
  dispatch({ type: 'USER_LOGOUT' });
  jest.clearAllMocks();
  // Reset first, because reported() itself slices by this value; otherwise the new mark would be
  // counted from the old one.
  before = 0;
  before = reported().length;
});

test('the page learns who it speaks to, and nobody else does', () => {
  // Quotes, a backslash, a line break and U+2028 are what tends to break text placed inside a
  // script. The value must come back from the page's storage unchanged.
  dispatch({ type: SET_DEEPLINK_INFO, payload: { campaign: `Ann's "big" \\ \n\u2028 day` } });
  open();
  const { stored } = runInPage(mockPage.injectedJavaScript);
  const { deviceInfo, bucketInfo, deeplinkInfo, webviewJSON } = JSON.parse(stored.appData);
  expect(deviceInfo).toMatchObject({ platform: 'ios', width: expect.any(Number) });
  expect(bucketInfo).toHaveProperty('preSignupBucketId');
  expect(deeplinkInfo).toEqual(getState().deeplinkInfo);
  expect(webviewJSON).toEqual({});
  // The same script run under another origin must store nothing.
  expect(runInPage(mockPage.injectedJavaScript, 'https://evil.example').stored).toEqual({});
});

// Only the key beginning with s__ reaches the address, encoded so that the space becomes a plus
// and the ampersand %26. The address of the open page stays as it was; the new one shows after the
// next mount.
test('keys for the server stand in the address from the next time on', () => {
  open();
  expect(mockPage.source.uri).toBe(PAGE);
  say('JSON_DUMP', { s__flow: 'a b&c', note: 1 });
  // Replaces the one key and leaves s__flow from the dump in place.
  say('JSON_SET_KEY_VALUE_PAIR', { key: 'note', value: [2] });
  expect(getState().webviewJSON).toEqual({ s__flow: 'a b&c', note: [2] });
  expect(mockPage.source.uri).toBe(PAGE);
  screen.unmount();
  open();
  expect(mockPage.source.uri).toBe(`${PAGE}s__flow=a+b%26c`);
});

test('what the page asks for is done', () => {
  open();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  say('PAGE_LOAD_COMPLETE');
  expect(screen.queryByLabelText('Loading')).toBeNull();

  say('XSTATE_NAVIGATION', 'NEXT');
  // Navigation takes a bare event name as well as an object with a type, and both reach send as
  // they came.
  say('XSTATE_NAVIGATION', { type: 'NEXT', screen: 'Welcome' });
  expect(send.mock.calls).toEqual([['NEXT'], [{ type: 'NEXT', screen: 'Welcome' }]]);

  const payload = { questionId: 21, answer: ['Self employed'] };
  say('REDUX_DISPATCH', { type: 'SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID', payload });
  say('REDUX_DISPATCH', { type: 'SAVE_DEDUCTION_CATEGORIES_COUNT', payload: 10 });
  expect(getState().preSignUpQuestions[21].answer).toEqual(['Self employed']);
  expect(getState().initialOnboardingQuestions.deductionCategoriesCount).toBe(10);

  say('__ANALYTICS__WE_SET_ATTRIBUTE', { name: 'Colour', value: 'green' });
  expect(recordedCalls('webengage').at(-1)?.args).toEqual(['Colour', 'green']);
  say('EXIT_APP');
  expect(mockExit).toHaveBeenCalledTimes(1);
  expect(reported()).toEqual([]);
});

const INVALID = 'WebviewMessageValidationFailed';
const UNKNOWN = 'WelcomeWebviewUnknownEvent';
/**
 * The same format as say, but as a raw string that the table can hold beside malformed ones.
 */
const message = (event: unknown, data: unknown) =>
  `${JSON.stringify(event)}__s__${JSON.stringify(data)}`;

// INVALID is for messages that cannot be read or whose data has the wrong shape, UNKNOWN for
// readable ones whose event or store action is not on offer. Data that itself contains __s__ is
// rejected too. The name constructor exists on every plain object, so it shows that events are not
// found through inherited properties. An object with a length does not pass for a list of answers,
// nor the text 10 for a number.
test.each<[raw: unknown, report: string]>([
  [{ event: 'XSTATE_NAVIGATION' }, INVALID],
  ['"XSTATE_NAVIGATION"', INVALID],
  ['XSTATE_NAVIGATION__s__"NEXT"', INVALID],
  ['"XSTATE_NAVIGATION"__s__', INVALID],
  [message('XSTATE_NAVIGATION', 'a__s__b'), INVALID],
  [message('XSTATE_NAVIGATION', 5), INVALID],
  [message('XSTATE_NAVIGATION', { event: 'NEXT' }), INVALID],
  [message('', 'NEXT'), INVALID],
  [message('JSON_DUMP', ['a']), INVALID],
  [message('JSON_SET_KEY_VALUE_PAIR', null), INVALID],
  [message('__ANALYTICS__FB_EVENT', 'x'), INVALID],
  [message('constructor', {}), UNKNOWN],
  [message('__ANALYTICS__NEW', {}), UNKNOWN],
  [message('REDUX_DISPATCH', { type: 'USER_LOGOUT' }), UNKNOWN],
  [
    message('REDUX_DISPATCH', {
      type: 'SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID',
      payload: { questionId: 21, answer: { length: 1 } },
    }),
    UNKNOWN,
  ],
  [message('REDUX_DISPATCH', { type: 'SAVE_DEDUCTION_CATEGORIES_COUNT', payload: '10' }), UNKNOWN],
])('%j changes nothing and is reported once', (raw, report) => {
  expectReports('WebviewMessageValidationFailed', 'WelcomeWebviewUnknownEvent');
  open();
  const state = getState();
  deliver(raw);
  // Compares identity, so even a dispatch that produced an equal but new state would fail.
  expect(getState()).toBe(state);
  expect(send).not.toHaveBeenCalled();
  expect(reported()).toEqual([report]);
});

// The second address begins with the full text of ORIGIN yet belongs to another host, so comparing
// beginnings would not be enough. The third differs only in its port.
test.each([
  'https://evil.example/website/webview-screens/redirect',
  `${ORIGIN}.evil.example/`,
  'http://localhost:4181/',
  'about:blank',
])('a page of %s is not listened to', (url) => {
  open();
  const state = getState();
  say('XSTATE_NAVIGATION', 'NEXT', url);
  say('JSON_DUMP', { s__a: 1 }, url);
  expect(send).not.toHaveBeenCalled();
  expect(getState()).toBe(state);
});

test('links to other sites open outside the app', () => {
  open();
  const mayOpen = mockPage.onShouldStartLoadWithRequest;
  expect(mayOpen({ url: `${ORIGIN}/website/next` })).toBe(true);
  // An embedded frame may load another site inside the page; only a top frame leaving the origin
  // is refused here and handed to openLink.
  expect(mayOpen({ url: 'https://ads.example/', isTopFrame: false })).toBe(true);
  expect(mockOpenLink).not.toHaveBeenCalled();
  expect(mayOpen({ url: 'https://other.example/', isTopFrame: true })).toBe(false);
  expect(mockOpenLink.mock.calls).toEqual([['https://other.example/']]);
});

test('the page hears of the back button, and once that its questions are wanted', () => {
  open();
  // True means the press was taken, so it goes to the page as an event.
  expect(runHandlers()).toBe(true);
  act(() => void dispatch(setGoToOnboardingQuestionsInWebview(true)));
  // The one call so far is the back press. The wish for the questions waits until the page reports
  // that it has loaded; then it is injected and the flag goes back to false, so it is not sent
  // twice.
  expect(mockInjected).toHaveBeenCalledTimes(1);
  say('PAGE_LOAD_COMPLETE');
  expect(getState().app.goToOnboardingQuestionsInWebview).toBe(false);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  const heard = mockInjected.mock.calls.map(([script]) => runInPage(script).heard);
  expect(heard).toEqual([[['HARDWARE_BACK_BUTTON', '']], [['GO_TO_ONBOARDING_QUESTION', '']]]);
  // Run under another origin, the script must stay silent.
  expect(runInPage(mockInjected.mock.calls[0][0], 'https://evil.example').heard).toEqual([]);
});
