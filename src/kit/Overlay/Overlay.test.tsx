/*
 * Checks the stages of the progress bar, the moment at which it reports its end, and how an
 * overlay passes on requests to close. Fake timers let the tests step to an exact millisecond.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { Text } from '../Text';
import { Overlay, ProgressBar } from '.';
import { progressStages } from './progressStages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the four stages stay between nothing and the end', () => {
  // Replaces the random draw: it hands out the given numbers in order, then 1 for ever.
  const drawing =
    (...numbers: number[]) =>
    () =>
      numbers.shift() ?? 1;
  expect(progressStages(0, 100, drawing(4, 5))).toEqual([25, 45, 98, 100]);
  expect(progressStages(30, 100, drawing(1, 1))).toEqual([100, 100, 100, 100]);
  expect(progressStages(0, 30, drawing(10, 10))).toEqual([3, 6, 28, 30]);
});

test('the end is reported once, after the delay and four whole stages', () => {
  const finish = jest.fn();
  render(<ProgressBar time={1001} delay={0} finishCallback={finish} showPercentage />);
  // 1001 over four stages rounds up to 251 each, and a delay of 0 falls back to 500. The end is
  // due at 1504, so nothing may come at 1503.
  act(() => jest.advanceTimersByTime(500 + 4 * 251 - 1));
  expect(finish).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  act(() => jest.advanceTimersByTime(5000));
  expect(finish).toHaveBeenCalledTimes(1);
  expect(screen.getByText('100%')).toBeTruthy();
});

test('a bar that is gone reports no end', () => {
  const finish = jest.fn();
  const { unmount } = render(<ProgressBar time={2000} finishCallback={finish} />);
  // At 1200 the second stage is running (1000 to 1500), so a timer is pending when the bar goes.
  act(() => jest.advanceTimersByTime(1200));
  unmount();
  act(() => jest.advanceTimersByTime(5000));
  expect(finish).not.toHaveBeenCalled();
});

test('a press beside the content is told when the finger lifts; the back button asks and closes nothing', () => {
  const outside = jest.fn();
  const close = jest.fn();
  render(
    <Overlay isOpen onPressOutsideChildren={outside} onClose={close}>
      <Text>Tip</Text>
    </Overlay>,
  );
  // This button exists because `hasCloseButton` is not set.
  const beside = screen.getByRole('button', { name: 'Close' });
  fireEvent(beside, 'pressIn');
  expect(outside).not.toHaveBeenCalled();
  fireEvent.press(beside);
  expect(outside).toHaveBeenCalledTimes(1);
  // `isOpen` is still true afterwards, so the text has to remain.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Tip')).toBeTruthy();
});
