/*
 * Tests FinicityLink against a fake page and a fake browser session. The web view mock keeps the
 * latest props, through which a test speaks as the page, and records what is posted to it. The
 * browser mock records the opened addresses and ends a session on demand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from '@/platform/webView';
import { FinicityLink } from './FinicityLink';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock; the same goes for mockSession.
 */
const mockPage = { posted: [] as string[], props: undefined as WebViewProps | undefined };
jest.mock('@/platform/webView', () => {
  const { forwardRef, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: forwardRef((props: WebViewProps, ref: unknown) => {
      mockPage.props = props;
      useImperativeHandle(ref, () => ({
        postMessage: (message: string) => mockPage.posted.push(message),
      }));
      return null;
    }),
  };
});

const mockSession = { opened: [] as string[], end: () => {}, isBlocked: false };
jest.mock('@/platform/inAppBrowser', () => ({
  openBrowserSession: (url: string) => {
    mockSession.opened.push(url);
    if (mockSession.isBlocked) return Promise.reject(new Error('blocked'));
    // Stays pending like a login page that is still open, until end resolves it.
    return new Promise<null>((resolve) => {
      mockSession.end = () => resolve(null);
    });
  },
  closeBrowserSession: () => mockSession.end(),
}));

/**
 * Compared as text, so the order of the keys matters.
 */
const ended = '{"type":"window","closed":true}';
const open = () => {
  const owner = { exitFinicity: jest.fn(), onDone: jest.fn() };
  render(<FinicityLink finicityConnectUrl="https://connect.test/page" {...owner} />);
  return owner;
};
/**
 * Strings pass unchanged so that a test can send broken JSON. The async act lets promises set off
 * by the message settle first.
 */
const say = (message: unknown) =>
  act(async () =>
    mockPage.props?.onMessage?.(
      typeof message === 'string' ? message : JSON.stringify(message),
      'https://connect.test/page',
    ),
  );

beforeEach(() => {
  mockPage.posted = [];
  Object.assign(mockSession, { opened: [], isBlocked: false });
});

test('the page is pinged until it answers, and never again', async () => {
  jest.useFakeTimers();
  open();
  act(() => mockPage.props?.onLoad?.());
  // The interval first fires after a second, so loading alone posts nothing; 2000 ms then give two
  // pings.
  expect(mockPage.posted).toHaveLength(0);
  jest.advanceTimersByTime(2000);
  expect(mockPage.posted.map((text) => JSON.parse(text).type)).toEqual(['ping', 'ping']);
  await say({ type: 'ack' });
  // A page that loads again after its answer must not restart the pings, so the count stays at
  // two.
  act(() => mockPage.props?.onLoad?.());
  jest.advanceTimersByTime(5000);
  expect(mockPage.posted).toHaveLength(2);
  jest.useRealTimers();
});

test('the page ends the link, the user closes it', async () => {
  const { exitFinicity, onDone } = open();
  await say({ type: 'done', code: 7 });
  await say({ type: 'success' });
  // The component does not merge the two messages; the owner hears of both.
  expect(onDone.mock.calls).toEqual([[{ type: 'done', code: 7 }], [{ type: 'success' }]]);
  await say({ type: 'cancel' });
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  });
  // One call comes from the page's cancel, the other from the Close button.
  expect(exitFinicity).toHaveBeenCalledTimes(2);
});

test('the page learns once that a bank login has ended', async () => {
  open();
  await say({ type: 'url', url: 'https://bank.test/login' });
  await say({ type: 'url', url: 'https://bank.test/second' });
  // The second address arrives while the first session is open and is ignored.
  expect(mockSession.opened).toEqual(['https://bank.test/login']);
  await say({ type: 'closePopup' });
  await say({ type: 'closePopup' });
  // The second closePopup and the end of the session itself both find the browser already
  // dismissed, so one message remains.
  expect(mockPage.posted).toEqual([ended]);
});

test('a login page that cannot open counts as ended', async () => {
  mockSession.isBlocked = true;
  open();
  await say({ type: 'url', url: 'https://bank.test/login' });
  expect(mockPage.posted).toEqual([ended]);
});

// The last case names a property that plain objects inherit, which a careless lookup by type would
// find.
test.each(['null', '7', '[]', 'no JSON', '{}', '{"type":"constructor"}'])(
  'a message without meaning changes nothing: %s',
  async (message) => {
    const { exitFinicity, onDone } = open();
    await say(message);
    expect([exitFinicity, onDone].some(({ mock }) => mock.calls.length > 0)).toBe(false);
  },
);

test.each(['http://bank.test/', 'velmor://HOME', 'file:///etc/hosts', 'nothing', undefined])(
  'an address that is no safe web page stays closed: %s',
  async (url) => {
    open();
    await say({ type: 'url', url });
    expect(mockSession.opened).toEqual([]);
  },
);
