/*
 * Drives Slider through layout and responder events and checks what it reports, and when. Fake
 * timers stand in for the delay, so a report appears once 300 ms have been played. A layout event
 * has to come before a drag, because the slider takes no touches until it knows its width.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider, type SliderProps } from './Slider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Less the two insets of 16 and the thumb of 58, this leaves 200 of travel, or 2 for each unit
 * from 0 to 100.
 */
const TRACK = 290;

const open = (props: SliderProps) => {
  render(<Slider label="Income" {...props} />);
  const slider = screen.getByRole('adjustable');
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: TRACK } } });
  return slider;
};

/**
 * pageX runs 50 ahead of locationX, so mixing up the two in the slider would give wrong values.
 */
const drag = (slider: ReturnType<typeof open>, from: number, ...to: number[]) => {
  const at = (x: number) => ({ nativeEvent: { locationX: x, pageX: x + 50 } });
  fireEvent(slider, 'responderGrant', at(from));
  for (const x of to) fireEvent(slider, 'responderMove', at(x));
  fireEvent(slider, 'responderRelease', at(to.at(-1) ?? from));
};

// In the first row the thumb moves by 99, which is 49.5 units and rounds to 50. In the fourth the
// touch at 100 misses the thumb, which spans 16 to 74, so nothing is reported.
test.each<[SliderProps, number, number, number | undefined]>([
  [{}, 30, 129, 50],
  [{}, 30, 900, 100],
  [{ value: 100 }, 220, -900, 0],
  [{}, 100, 150, undefined],
  [{ minValue: 1000, maxValue: 5000, step: 500, value: 3000 }, 130, 155, 3500],
  [{ maxValue: 10, step: 4 }, 30, 900, 10],
])('%j, dragged from %d to %d, reports %s', (props, from, to, expected) => {
  const onChange = jest.fn();
  drag(open({ ...props, onChange }), from, to);
  expect(onChange).not.toHaveBeenCalled();
  jest.advanceTimersByTime(300);
  expect(onChange.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

test('moves in quick succession make one report, to the latest owner', () => {
  const [first, latest] = [jest.fn(), jest.fn()];
  const slider = open({ onChange: first });
  drag(slider, 30, 60, 90, 40);
  screen.rerender(<Slider label="Income" onChange={latest} />);
  jest.advanceTimersByTime(300);
  expect([first.mock.calls, latest.mock.calls]).toEqual([[], [[5]]]);
});

test('leaving the screen right after a move keeps the value', () => {
  const onChange = jest.fn();
  drag(open({ onChange }), 30, 50);
  // The pending report has to go out at once on unmounting, and not a second time when its delay
  // would have ended.
  screen.unmount();
  expect(onChange.mock.calls).toEqual([[10]]);
  jest.advanceTimersByTime(1000);
  expect(onChange).toHaveBeenCalledTimes(1);
});
