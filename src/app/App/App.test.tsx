/*
 * Renders the whole App on the real store, with a text in place of the navigation, to see when the
 * first screen appears and when the splash is hidden. Fake timers move the waiting along,
 * answerRequests plays the backend, and mockAppState with mockReport plays the phone's foreground
 * and background. The store is shared and not reset between the tests, so what one leaves in it is
 * there for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text as mockText } from 'react-native';
import { Provider } from 'react-redux';
import type { AppState } from '@/platform/appState';
import { allowReports, expectReports } from '@/platform/crashReporting/testing';
import { hideSplash } from '@/platform/splash';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { App } from '.';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/notifications', () => ({
  requestNotificationPermission: async () => 'undetermined',
  resetBadge: async () => {},
  onNotification: () => () => {},
}));
jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));
jest.mock('./Navigation', () => ({
  Navigation: () => {
    // JSX takes a lower-case tag for a built-in element, so the component needs a capitalised
    // name.
    const Text = mockText;
    return <Text>First screen</Text>;
  },
}));

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only
 * when the names begin with mock. The value is read at each call, so a test can change it before
 * it renders.
 */
let mockAppState: AppState = 'active';
let mockReport: (state: AppState) => void = () => {};
jest.mock('@/platform/appState', () => ({
  currentAppState: () => mockAppState,
  subscribeToAppState: (listener: typeof mockReport) => {
    // Keeps the app's listener, so that a test can report a new state itself.
    mockReport = listener;
    return () => {};
  },
}));

const open = () =>
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  );
/**
 * The async variant lets promises settle between timers; with 0 only what is already due runs.
 */
const passTime = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const firstScreen = () => screen.queryByText('First screen');

const { dispatch, getState } = store;

beforeEach(async () => {
  // Waited for on the real timers, before the fake ones take over.
  await persistor.restored;
  jest.useFakeTimers();
  jest.mocked(hideSplash).mockClear();
  mockAppState = 'active';
});
afterEach(() => jest.useRealTimers());

test('testers choose the experiments first, and see the app after that', async () => {
  expectReports('fetchAllProfessionsError');
  answerRequests(() => ({ status: 500 }));
  open();
  await passTime();
  expect(firstScreen()).toBeNull();
  expect(screen.getByText('Enter A/B test values')).toBeTruthy();

  const preSignup = screen.getByLabelText('Pre signup flow');
  // 1 is refused, so Submit leads nowhere; 13 is a known flow and ends up in the store as
  // preSignupBucketId 13.
  fireEvent.changeText(preSignup, '1');
  expect(screen.getByText('Invalid')).toBeTruthy();
  fireEvent.press(screen.getByText('Submit'));
  await passTime(1000);
  expect(firstScreen()).toBeNull();

  fireEvent.changeText(preSignup, '13');
  expect(screen.getByText('sign up as first screen')).toBeTruthy();
  fireEvent.press(screen.getByText('Submit'));
  await passTime(1000);
  expect(firstScreen()).toBeTruthy();
  expect(getState().bucketInfo).toMatchObject({ preSignupBucketId: 13, askAI: 0 });
  expect(hideSplash).toHaveBeenCalledTimes(1);
});

test('the splash stays until the levels of a signed-in user are known', async () => {
  allowReports();
  await setAuthToken('token-of-the-user');
  let reply = () => {};
  // Only the levels stay unanswered until reply is called; other calls fail at once and must not
  // hold up the start.
  answerRequests(({ url }) =>
    url.includes('get_levels')
      ? new Promise((resolve) => {
          reply = () => resolve({ data: ['EnterName', 'tabBarScreens'] });
        })
      : { status: 500 },
  );
  open();
  await passTime(9000);
  expect(screen.toJSON()).toBeNull();
  expect(hideSplash).not.toHaveBeenCalled();
  reply();
  await passTime();
  expect(firstScreen()).toBeTruthy();
  expect(hideSplash).toHaveBeenCalledTimes(1);
  expect(getState().levelsReached.isOnboardingComplete).toBe(true);
});

test('a backend that does not answer keeps nobody out, and a late answer changes nothing', async () => {
  allowReports();
  await setAuthToken('token-of-the-user');
  dispatch({ type: 'SET_LEVEL_REACHED', payload: ['EnterName'] });
  // The answer comes after 20 seconds. At 9.9 seconds the app still waits, at 10.1 it has opened
  // without the answer, and at 70.1 the late empty list must not have replaced EnterName.
  answerRequests(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    return { data: [] };
  });
  open();
  await passTime(9900);
  expect(firstScreen()).toBeNull();
  await passTime(200);
  expect(firstScreen()).toBeTruthy();
  await passTime(60_000);
  expect(getState().levelsReached.levelsReached).toEqual(['EnterName']);
});

test('a process that starts in the background waits until somebody opens the app', async () => {
  allowReports();
  mockAppState = 'background';
  dispatch({ type: 'USER_LOGOUT' });
  // Lets the logout finish before requests are recorded, so that the count of 0 is about the
  // waiting app alone.
  await passTime();
  const sent = answerRequests(() => ({ status: 500 }));
  open();
  await passTime(20_000);
  expect(screen.toJSON()).toBeNull();
  expect(sent).toHaveLength(0);
  // Opening the app is this report alone; the screen is not rendered anew.
  act(() => mockReport('active'));
  await passTime();
  expect(firstScreen()).toBeTruthy();
});
