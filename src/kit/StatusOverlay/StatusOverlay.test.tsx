/*
 * Checks what the overlays do over time: how long a loader keeps the phone awake and its trace
 * running, when its animation and its slow report come, and which texts an error page shows as the
 * connection changes. Fake timers drive the waits, and the recorder gives the trace operations in
 * order. A trace starts through a promise, so settle has to run before anything that follows from
 * it can be seen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { Animation } from '@/platform/animation';
import { expectReports } from '@/platform/crashReporting/testing';
import { holdAwake } from '@/platform/keepAwake';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { logClickEvent, logInfoEvent, trackPopUpOpen } from '@/services/analytics/events';
import {
  CompStatusOverlay,
  CompStatusOverlay2,
  type CompStatusOverlay2Props,
  LoadingOverlay,
} from '.';

jest.mock('@/platform/keepAwake', () => ({ holdAwake: jest.fn() }));
jest.mock('@/services/analytics/events', () => ({
  logClickEvent: jest.fn(),
  logInfoEvent: jest.fn(),
  trackPopUpOpen: jest.fn(),
}));

/**
 * Holds taken and not yet released; at 0 the phone may sleep.
 */
let holds = 0;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  forgetRecordedCalls();
  holds = 0;
  // The mock has to return a release, since watchLoading calls it when the loading ends.
  jest.mocked(holdAwake).mockImplementation(() => {
    holds += 1;
    return () => {
      holds -= 1;
    };
  });
});
afterEach(() => jest.useRealTimers());

const overlay = (props: Partial<CompStatusOverlay2Props>) => (
  <CompStatusOverlay2 overlayType="loading" isVisible screen="Cards" {...props} />
);
/**
 * An empty async act lets pending promises finish, such as the start of a trace.
 */
const settle = () => act(async () => {});
const traces = () => recordedCalls('performanceTraces').map((call) => call.operation);

// Both rows end the watch in useShowings, one through isVisible, the other through a type that is
// no longer loading.
test.each<[string, Partial<CompStatusOverlay2Props>]>([
  ['hides', { isVisible: false }],
  ['turns into an error', { overlayType: 'none' }],
])('the phone may sleep again as soon as the loader %s', async (_name, next) => {
  const { rerender } = render(overlay({}));
  const other = render(overlay({}));
  await settle();
  expect(holds).toBe(2);
  rerender(overlay(next));
  // The other loader is still running and keeps its own hold.
  expect(holds).toBe(1);
  // Both traces had started before the change, so the single stop belongs to the first loader.
  expect(traces()).toEqual(['start', 'start', 'stop']);
  other.unmount();
  expect(holds).toBe(0);
});

test('a loader gone before its trace has started leaves none running', async () => {
  // The unmount comes before the trace promise resolves, so watchLoading finds hasEnded set and
  // stops the trace on arrival.
  render(<LoadingOverlay isVisible screen="Cards" />).unmount();
  await settle();
  expect(traces()).toEqual(['start', 'stop']);
});

// With the default of 300 ms nothing moves at 250 and the animation is there at 350; with 2000 it
// is missing at 1900 and there at 2100.
test('a loader moves only when the wait grows, sooner or later', () => {
  const animation = () => screen.UNSAFE_queryByType(Animation);
  const usual = render(overlay({}));
  act(() => jest.advanceTimersByTime(250));
  expect(animation()).toBeNull();
  act(() => jest.advanceTimersByTime(100));
  expect(animation()).not.toBeNull();
  usual.unmount();
  const { rerender } = render(<LoadingOverlay isVisible quietFor={2000} />);
  act(() => jest.advanceTimersByTime(1900));
  expect(animation()).toBeNull();
  act(() => jest.advanceTimersByTime(200));
  expect(animation()).not.toBeNull();
  // Hiding unmounts LoadingView, so the next showing begins a quiet time of its own.
  rerender(<LoadingOverlay isVisible={false} quietFor={2000} />);
  rerender(<LoadingOverlay isVisible quietFor={2000} />);
  expect(animation()).toBeNull();
});

test('a slow loader is reported once, a quick one never', async () => {
  expectReports('LoadingOverlayTimeExceeded-Cards');
  const { rerender } = render(overlay({}));
  await settle();
  act(() => jest.advanceTimersByTime(9000));
  // Hiding clears the timer, so the next 9 seconds don't add to the first 9.
  rerender(overlay({ isVisible: false }));
  act(() => jest.advanceTimersByTime(9000));
  expect(logInfoEvent).not.toHaveBeenCalled();
  rerender(overlay({}));
  await settle();
  act(() => jest.advanceTimersByTime(30_000));
  // Each showing sets one timeout, not an interval, so even 30 seconds bring a single report.
  expect(jest.mocked(logInfoEvent).mock.calls.map(([event]) => event.short_desc)).toEqual([
    'LoadingOverlayTimeExceeded-Cards',
  ]);
  // The component stays mounted between the two showings, so only the first has isFirst set.
  expect(jest.mocked(trackPopUpOpen).mock.calls.map(([event]) => event.extraParams)).toEqual([
    { moreInfo: 'inside componentDidMount', fileName: 'CompStatusOverlay2' },
    { moreInfo: 'inside componentDidUpdate', fileName: 'CompStatusOverlay2' },
  ]);
});

const withNetwork = (isAvailable: boolean, element: ReactElement) => (
  <Provider store={createStore(() => ({ internetStatus: { isAvailable } }))}>{element}</Provider>
);

test.each([
  ['a cover that waited for its failure', CompStatusOverlay],
  ['its successor', CompStatusOverlay2],
])('%s names the connection that is missing then', (_name, Overlay) => {
  // No texts are given, so CompStatusOverlay picks ErrorView too. It mounts only once the cover is
  // visible, and by then the connection is gone.
  const cover = (isVisible: boolean) => <Overlay overlayType="error" isVisible={isVisible} />;
  const { rerender } = render(withNetwork(true, cover(false)));
  rerender(withNetwork(false, cover(true)));
  expect(screen.getByText('Oh no!')).toBeTruthy();
});

test('offline, the error card names the network instead of the texts it was given', () => {
  const retry = jest.fn();
  const card = overlay({
    overlayType: 'error',
    title: 'No cards',
    subTitle: 'Nothing to show',
    buttonTitle: 'Retry',
    onButtonPress: retry,
  });
  // The same element is used in each render, so a change of texts comes from the store or from the
  // press.
  const { rerender } = render(withNetwork(true, card));
  expect(screen.getByText('No cards')).toBeTruthy();
  rerender(withNetwork(false, card));
  expect(screen.getByText('Oh no!')).toBeTruthy();
  expect(screen.getByText('No internet found. Check your connection or try again.')).toBeTruthy();
  expect(screen.queryByText('Nothing to show')).toBeNull();
  // That the connection is back makes the failure nobody else's.
  rerender(withNetwork(true, card));
  expect(screen.getByText('Oh no!')).toBeTruthy();
  // The press forgets the outage, and with the connection back the given title returns.
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(screen.getByText('No cards')).toBeTruthy();
});

test('an error card without texts and handler explains itself and stays', () => {
  // An empty title counts as missing and gets the generic one; the button without a title becomes
  // Close.
  render(withNetwork(true, overlay({ overlayType: 'error', title: '' })));
  expect(screen.getByText('An Error Occurred')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(logClickEvent).toHaveBeenCalledWith(
    expect.objectContaining({ short_desc: 'CompStatusOverlay2PressUndef', text: 'Close' }),
  );
  expect(screen.getByText('An Error Occurred')).toBeTruthy();
});
