/*
 * Runs the graph hook against the real store and a faked clock, and reads the outcome mostly as
 * the heading a card would show. The clock decides which period is the latest, so each test fixes
 * it before rendering.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { GRAPH_CARD_OPTIONS } from '@/kit/GraphCard';
import { getPeriodSeries } from '@/kit/graphs/periods';
import { setCurrentYear } from '@/services/actions/session';
import { store } from '@/store';
import { dispatch } from '@/store/storeRef';
import { useFinancialTrackerGraph } from './useFinancialTrackerGraph';

const { MONTHLY, QUARTERLY, IRS_QUARTERLY } = GRAPH_CARD_OPTIONS;

const inApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

/**
 * The store is shared and one test leaves it at 2025, so the year is set each time.
 */
const setUp = (now: string, year = 2026) => {
  // Must come before the render, because the hook takes its first "now" from the clock.
  jest.useFakeTimers({ now: new Date(now) });
  dispatch(setCurrentYear(year));
  const { result } = renderHook(useFinancialTrackerGraph, { wrapper: inApp });
  const heading = () => {
    const { processingInfo, selectedValue, appYear } = result.current;
    return processingInfo.dateFormatter({ index: selectedValue, appYear });
  };
  // A function, not a value: each render replaces the result, and an older one would show stale
  // state.
  return { graph: () => result.current, heading };
};

// Pairs around a boundary show that a period counts from its start: on May 31 the IRS quarter is
// still Q2, one second into June 1 it is Q3.
test.each([
  ['2026-05-15T12:00:00', MONTHLY, 'May, 2026'],
  ['2026-05-15T12:00:00', QUARTERLY, 'Q2: April 1 - June 30, 2026'],
  ['2026-05-15T12:00:00', IRS_QUARTERLY, 'Q2: April 1 - May 31, 2026'],
  ['2026-06-30T10:00:00', QUARTERLY, 'Q2: April 1 - June 30, 2026'],
  ['2026-07-01T00:00:01', QUARTERLY, 'Q3: July 1 - September 30, 2026'],
  ['2026-05-31T10:00:00', IRS_QUARTERLY, 'Q2: April 1 - May 31, 2026'],
  ['2026-06-01T00:00:01', IRS_QUARTERLY, 'Q3: June 1 - August 31, 2026'],
  ['2026-01-01T00:00:01', QUARTERLY, 'Q1: Jan 01 - March 31, 2026'],
])('at %s the menu entry %s opens on %s', (now, option, expected) => {
  const { graph, heading } = setUp(now);
  act(() => graph().onMenuChange(option));
  expect(heading()).toBe(expected);
});

test('another year brings the months back, with their last one selected', () => {
  const { graph, heading } = setUp('2026-05-15T12:00:00');
  act(() => graph().onMenuChange(IRS_QUARTERLY));
  // The kept state belongs to 2026, so it is dropped with its menu choice. 2025 is not the clock's
  // year, hence December.
  act(() => dispatch(setCurrentYear(2025)));
  expect(graph().menuValue).toBe(MONTHLY);
  expect(heading()).toBe('December, 2025');
  act(() => graph().onMenuChange(IRS_QUARTERLY));
  expect(heading()).toBe('Q4: September 1 - December 31, 2025');
});

test('a card that stays open over the end of a month learns of the new one from the menu', () => {
  const { graph, heading } = setUp('2026-05-31T12:00:00');
  jest.setSystemTime(new Date('2026-06-01T12:00:00'));
  // The entry is the one already chosen, yet choosing it reads the clock anew.
  act(() => graph().onMenuChange(MONTHLY));
  expect(heading()).toBe('June, 2026');
});

test('the series holds what has started, and empty places up to the width of a graph', () => {
  const { graph } = setUp('2026-02-10T12:00:00');
  const period = { income_amount: 5, expense_amount: 2, total_tax: 1 };
  const months = { monthly: Array(12).fill(period) } as never;
  const series = (details?: never) =>
    getPeriodSeries(details, graph().processingInfo, 2026, (of) => of.income_amount);
  // On February 10 two months have started: two fives, then four empty places make six, although
  // the data holds twelve months.
  expect(series(months)).toEqual([5, 5, undefined, undefined, undefined, undefined]);
  expect(series()).toEqual([]);
});
