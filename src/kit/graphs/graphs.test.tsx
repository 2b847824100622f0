/*
 * Tests the graphs from the outside, by layout events, touches and accessibility actions, and the
 * helpers for bounds and curves directly. Most graph tests go through setUp, which draws a
 * BarGraph, gives it a width and returns helpers. The log function is one mock for the whole file,
 * so tests that count its calls clear it first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { logClickEvent } from '@/services/analytics/events';
import { AreaGraph, BarGraph, type GraphValue } from '.';
import { boundsOf } from './bounds';
import { smoothLine } from './curve';
import { PeriodChange } from './PeriodChange';

jest.mock('@/services/analytics/events', () => ({ logClickEvent: jest.fn() }));

// For 345 the rough step is 86.25, which becomes 100; the last tick inside is 300, so the bound
// moves on to 400. For 0.4 the step is held at 1, only the tick 0 remains, and the exact values
// stay.
test.each([
  [[345, 20], { max: 400, min: 0 }],
  [[300, undefined], { max: 300, min: 0 }],
  [[-345], { max: 0, min: -400 }],
  [[1200, -30], { max: 1200, min: -200 }],
  [[0, undefined], { max: 0, min: 0 }],
  [[0.4], { max: 0.4, min: 0 }],
  [[], { max: 0, min: 0 }],
])('the axis of %j ends at round numbers', (values, bounds) => {
  expect(boundsOf(values)).toEqual(bounds);
});

// A fall to 80 is shown once the period is over and hidden while it runs; a rise is shown even
// then.
test.each([
  [80, false, '20%'],
  [80, true, null],
  [120, true, '20%'],
])('%d after 100, while the period goes on: %p', (current, isRunning, change) => {
  render(<PeriodChange {...{ current, isRunning }} previous={100} period="month" />);
  expect(screen.queryByText(/%$/)?.props.children ?? null).toBe(change);
});

const WIDTH = 320;
const LABELS = ['Q1', 'Q2', 'Q3', 'Q4'];
const LOG = { shortDesc: 'savings', screen: 'FinancialTracker' };
const graph = () => screen.getByLabelText('Amounts by period');

/**
 * The selection belongs to the caller. The mock only records it and draws nothing anew, so the
 * value stays as given throughout a test.
 */
const setUp = (data: GraphValue[], value = 0) => {
  const onChange = jest.fn();
  const draw = (selected: number) => (
    <BarGraph data={data} labels={LABELS} value={selected} onChange={onChange} logEvent={LOG} />
  );
  render(draw(value));
  const scroll = screen.UNSAFE_getByType(ScrollView);
  // Without a layout event the graph has no width and draws nothing. The extra 0.6 must not count:
  // the middles below are worked out from 320.
  fireEvent(scroll, 'layout', { nativeEvent: { layout: { width: WIDTH + 0.6 } } });
  /** The middle of a period, from the place of its label. */
  const middleOf = (index: number) => {
    // Four steps, less one inner spacing, plus the outer spacing on both sides: 320 / 4.32 is
    // about 74.07. A bar takes 0.62 of a step, so its middle lies 0.31 in, and the first one at
    // about 48.9.
    const step = WIDTH / (4 - 0.38 + 0.7);
    return step * (0.35 + index + 0.31);
  };
  const tap = (locationX: number) => {
    // Each tap returns only its own calls: [2] for one selection, [] for none.
    onChange.mockClear();
    fireEvent(graph(), 'responderRelease', { nativeEvent: { locationX } });
    return onChange.mock.calls.flat();
  };
  return { tap, middleOf, scroll, onChange };
};

test('a tap selects the nearest period that has an amount', () => {
  const { tap, middleOf } = setUp([500, 0, -300, undefined]);
  expect(tap(0)).toEqual([0]);
  // Zero is an amount, so its period can be selected.
  expect(tap(middleOf(1) + 5)).toEqual([1]);
  // Just past halfway between two periods, the later one wins.
  expect(tap((middleOf(1) + middleOf(2)) / 2 + 1e-9)).toEqual([2]);
  expect(logClickEvent).toHaveBeenLastCalledWith({
    short_desc: 'savings_graph_change_selected_item',
    type: 'IMAGE',
    screen: 'FinancialTracker',
    text: 'Q3',
    extraParams: {},
  });
  jest.mocked(logClickEvent).mockClear();
  // The last period has no amount, and a tap there does not fall back to Q3.
  expect(tap(WIDTH)).toEqual([]);
  expect(logClickEvent).not.toHaveBeenCalled();
});

test('a drag is one swipe and selects nothing', () => {
  const { scroll, onChange } = setUp([500, 0, -300, undefined]);
  jest.mocked(logClickEvent).mockClear();
  fireEvent(scroll, 'scrollEndDrag');
  // The outer array must match in length too, so a second event would fail the test.
  expect(jest.mocked(logClickEvent).mock.calls).toMatchObject([
    [{ short_desc: 'savings_graph_swipe', type: 'SWIPE' }],
  ]);
  expect(onChange).not.toHaveBeenCalled();
});

test('a screen reader hears the selected amount and steps from period to period', () => {
  const { onChange } = setUp([500, 0, -300, undefined], 2);
  expect(graph()).toHaveAccessibilityValue({ text: 'Q3: -$300' });
  const act = (actionName: string) =>
    fireEvent(graph(), 'accessibilityAction', { nativeEvent: { actionName } });
  // The next period, Q4, has no amount, so the step is refused.
  act('increment');
  expect(onChange).not.toHaveBeenCalled();
  act('decrement');
  // Still counted from 2, as the refused step changed nothing.
  expect(onChange.mock.calls).toEqual([[1]]);
});

test('a graph without periods draws nothing and fails at nothing', () => {
  setUp([]);
  expect(screen.queryByLabelText('Amounts by period')).toBeNull();
});

test('two area graphs on one page do not cut off or colour each other', () => {
  const draw = (data: GraphValue[]) => <AreaGraph data={data} labels={LABELS} value={0} />;
  render(
    <>
      {draw([500, -200, undefined])}
      {draw([-100, 40, 50])}
    </>,
  );
  for (const scroll of screen.UNSAFE_getAllByType(ScrollView))
    fireEvent(scroll, 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  const drawn = JSON.stringify(screen.toJSON());
  // In the rendered tree the id of a definition is found under name.
  const defined = [...drawn.matchAll(/"name":"((?:clip|gradient)-[^"]+)"/g)].map(([, id]) => id);
  // Two graphs, each with two halves, each half with a clip path and a gradient.
  expect(defined).toHaveLength(8);
  expect(new Set(defined).size).toBe(8);
});

test('a smooth line stays between its points, and flat where they turn', () => {
  // A rise, a fall, a level stretch and another fall. The points are 3 apart, so the control
  // points lie 1 from each end.
  const points = [0, 100, 90, 90, 10].map((y, x) => ({ x: x * 3, y }));
  const sections = smoothLine(points).split('C').slice(1);
  sections.forEach((section, index) => {
    // The heights of the two control points. A Bézier curve stays within the hull of its end and
    // control points, so checking these is enough for the whole section.
    const [first, second] = section.split(' ').map((pair) => Number(pair.split(',')[1]));
    const ends = [points[index].y, points[index + 1].y];
    for (const y of [first, second]) {
      expect(y).toBeGreaterThanOrEqual(Math.min(...ends));
      expect(y).toBeLessThanOrEqual(Math.max(...ends));
    }
  });
});
