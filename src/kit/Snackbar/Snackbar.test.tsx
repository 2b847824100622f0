/*
 * Drives the snackbar through a wrapped component that draws nothing and leaves its props in
 * `bar`, so that tests can open and close it directly. The clock is faked, and `pass` moves it
 * inside `act` so that updates are rendered before the next check. A message goes in two stages,
 * first its own time and then the slide out, which the tests pass separately.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noNetworkSnackbarConfig } from '@/constants/toasts';
import { logClickEvent } from '@/services/analytics/events';
import { type SnackbarProps, withSnackbar } from '.';

jest.mock('@/services/analytics/events', () => ({ logClickEvent: jest.fn() }));

let bar: SnackbarProps;
const Screen = withSnackbar((props: SnackbarProps) => {
  bar = props;
  return null;
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const say = (message: string, snackbarTime = 5000) =>
  act(() => bar.snackbarShowMessage({ toastInfo: { message }, snackbarTime }));
/**
 * Has to equal the duration of `OUT` in SnackbarView, for which a closed bar keeps its message.
 */
const SLIDE_OUT = 195;

beforeEach(() => {
  jest.useFakeTimers();
  render(<Screen />);
});
afterEach(() => jest.useRealTimers());

test('a message goes by itself; the one about the network stays until it is closed', () => {
  say('Saved', 2000);
  pass(1999);
  expect(screen.getByText('Saved')).toBeTruthy();
  // This closes the bar, but the timer of the slide out is started by an effect that runs as `act`
  // ends. Its 195 ms therefore need a call of their own.
  pass(1);
  pass(SLIDE_OUT);
  expect(screen.queryByText('Saved')).toBeNull();

  act(() => bar.snackbarShowMessage(noNetworkSnackbarConfig));
  pass(60_000);
  expect(screen.getByText(/Please check your internet connection/)).toBeTruthy();
  act(() => bar.closeSnackbar());
  pass(SLIDE_OUT);
  expect(screen.queryByText(/Please check your internet connection/)).toBeNull();
});

test('a close drops the message that was about to follow', () => {
  act(() => bar.snackbarShowMessage(noNetworkSnackbarConfig));
  // The second message closes the first and waits for 500 ms; the close below comes halfway
  // through that wait.
  act(() => bar.snackbarShowMessage(noNetworkSnackbarConfig));
  pass(250);
  act(() => bar.closeSnackbar());
  pass(5000);
  expect(screen.queryByText(/Please check your internet connection/)).toBeNull();
});

test('of two messages in the gap the newer one shows, for its whole time', () => {
  say('first');
  say('second', 1000);
  pass(250);
  // Takes the place of "second" without restarting the gap, so it shows at 500 ms and its 3000 ms
  // count from there.
  say('third', 3000);
  pass(250);
  expect(screen.queryByText('second')).toBeNull();
  expect(screen.getByText('third')).toBeTruthy();
  pass(2999);
  expect(screen.getByText('third')).toBeTruthy();
  pass(1);
  pass(SLIDE_OUT);
  expect(screen.queryByText('third')).toBeNull();
});

test("a message closed by hand takes none of the next one's time", () => {
  say('first');
  pass(4000);
  // If the timer of "first" outlived this, it would fire at 5000 ms and close "second" after only
  // 1000.
  act(() => bar.closeSnackbar());
  say('second');
  pass(4999);
  expect(screen.getByText('second')).toBeTruthy();
});

test('the action is logged and run, and leaves the bar open', () => {
  const undoHandler = jest.fn();
  act(() =>
    bar.snackbarShowMessage({ toastInfo: { message: 'Moved' }, actionText: 'Undo', undoHandler }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undoHandler).toHaveBeenCalledTimes(1);
  expect(logClickEvent).toHaveBeenCalledWith(
    expect.objectContaining({ short_desc: 'SnackbarClick', text: 'Undo', screen: 'Snackbar' }),
  );
  expect(screen.getByText('Moved')).toBeTruthy();
});
