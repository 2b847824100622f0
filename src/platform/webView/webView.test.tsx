/*
 * Renders the native `WebView` over a mocked library view that keeps the props it was last given.
 * The tests then play the phone by calling those props with made-up events. They cover whose
 * messages are heard, where the injected script takes effect, which addresses stay within the
 * view, when silence counts as a failure and which addresses are reported.
 */
import { act, render } from '@testing-library/react-native';
import type { WebViewMessageEvent, WebViewNavigation, WebViewProps } from 'react-native-webview';
import { openLink } from '../links';
import { WebView } from '.';

const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));
jest.mock('../links', () => ({ openLink: jest.fn(async () => {}) }));

/**
 * Hides the global `URL` in this module only; `originOf` still uses the real one.
 */
const URL = 'https://bank.test/connect?id=1';

test('only pages of the address that was opened are heard', () => {
  const heard: string[] = [];
  render(<WebView url={URL} onMessage={(text) => heard.push(text)} />);
  const say = (url: string) =>
    mockView.props?.onMessage?.({ nativeEvent: { data: url, url } } as WebViewMessageEvent);
  const own = 'https://bank.test/next';
  // The second address merely begins like the opened one and the third differs in its scheme, so
  // both have another origin. 'about:blank' counts only for inline HTML, and an empty address has
  // no origin.
  for (const url of [own, 'https://bank.test.evil.test/', 'http://bank.test/', 'about:blank', '']) {
    say(url);
  }
  expect(heard).toEqual([own]);
});

test.each([
  ['https://bank.test', true],
  ['https://bank.test.evil.test', false],
  ['https://evil.test', false],
])('a page of %s finds what was left for it: %s', (origin, isTold) => {
  // A quote, a backslash, a line break and U+2028 would each spoil the script text, at least in
  // old engines, if `literal` did not escape them.
  const entries = { token: `a"b\\c\n\u2028'</script>`, mweb: 'true' };
  render(<WebView url={URL} entries={entries} injectedScript="window.ran = true;" />);
  const stored: Record<string, string> = {};
  const localStorage = {
    setItem: (name: string, value: string) => Object.assign(stored, { [name]: value }),
  };
  const window = { location: { origin }, localStorage, ran: false };
  // As a parameter, the fake `window` hides the global one, so the script sees the origin and
  // storage given here.
  new Function('window', mockView.props?.injectedJavaScript ?? '')(window);
  expect(stored).toEqual(isTold ? entries : {});
  expect(window.ran).toBe(isTold);
});

test.each([
  ['https://elsewhere.test/', true],
  ['https://bank.test/connect#done', true],
  ['about:blank', true],
  ['mailto:help@bank.test', false],
  ['velmor://PRE_FINICITY', false],
  ['http://elsewhere.test/', false],
])('%s opens within the view: %s', (url, isWithin) => {
  // The mock keeps its calls from the cases before.
  jest.mocked(openLink).mockClear();
  render(<WebView url={URL} />);
  const ask = mockView.props?.onShouldStartLoadWithRequest;
  const request = { url, isTopFrame: true } as Parameters<NonNullable<typeof ask>>[0];
  expect(ask?.(request)).toBe(isWithin);
  expect(jest.mocked(openLink).mock.calls).toEqual(isWithin ? [] : [[url]]);
});

describe('a page that does not come', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const open = () => {
    const onError = jest.fn();
    // Both handlers are needed: without `onAddress` the timer would have nobody to tell.
    render(<WebView url={URL} onAddress={() => {}} onError={onError} />);
    return onError;
  };
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('counts as failed after half a minute without a sign', () => {
    const onError = open();
    // The sign at 29 seconds starts the 30 anew. At 58 only 29 have passed since then, and one
    // more second completes them.
    pass(29);
    mockView.props?.onLoadProgress?.({} as never);
    pass(29);
    expect(onError).not.toHaveBeenCalled();
    pass(1);
    expect(onError).toHaveBeenCalledTimes(1);
  });

  test('is no longer waited for once one has loaded', () => {
    const onError = open();
    mockView.props?.onLoadEnd?.({} as never);
    // No timer is left by now, so this late sign must not start one.
    mockView.props?.onLoadProgress?.({} as never);
    pass(60);
    expect(onError).not.toHaveBeenCalled();
  });
});

test('each address is reported, also when only its fragment changes', () => {
  const seen: string[] = [];
  render(<WebView url={URL} onAddress={(address) => seen.push(address)} />);
  for (const url of [URL, `${URL}#done`])
    mockView.props?.onNavigationStateChange?.({ url } as WebViewNavigation);
  expect(seen).toEqual([URL, `${URL}#done`]);
});
