/*
 * Checks at which moments a tax year or a quarter counts as open, with the clock passed in as an
 * argument so no timer has to be faked. The cases cover the edges of a window, unreadable or
 * missing bounds, and overlapping windows.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { getCurrentQuarter, getOpenYear } from './paymentWindows';

const yearWith = (window_start_date: string, window_end_date: string) => ({
  qtc_data: { window_start_date, window_end_date },
});
/**
 * Ends in the middle of January, after the turn of the year.
 */
const late = yearWith('2025-03-01', '2026-01-15');
const now = (text: string) => new Date(text);

test.each([
  ['the last day counts until it ends', late, '2026-01-15T23:00', APP_PREV_YEAR],
  ['the day after does not', late, '2026-01-16T00:00', undefined],
  [
    'a time of day is kept',
    yearWith('2025-03-01', '2026-01-15T12:00'),
    '2026-01-15T13:00',
    undefined,
  ],
  ['bounds that are no dates are never open', yearWith('soon', 'later'), '2026-01-01', undefined],
  ['nor is a year without data', {}, '2026-01-01', undefined],
])('%s', (_, year, time, open) => {
  expect(getOpenYear({ [APP_PREV_YEAR]: year }, now(time))).toBe(open);
});

test('of two open years the former is paid for first, and of two open quarters the first', () => {
  const years = { [APP_CURR_YEAR]: late, [APP_PREV_YEAR]: late };
  expect(getOpenYear(years, now('2026-01-02'))).toBe(APP_PREV_YEAR);
  const quarter = (payment_deadline: string) => ({
    calc_available_start_date: '2026-05-01',
    calc_available_end_date: '2026-06-15',
    payment_deadline,
  });
  // Both quarters share one window and differ only in their deadline, which therefore tells which
  // was found. At 20:00 on 15 June the last day still counts.
  const year = { qtc_data: { quarters_data: [quarter('2026-06-15'), quarter('2026-09-15')] } };
  expect(getCurrentQuarter(year, now('2026-06-15T20:00'))?.payment_deadline).toBe('2026-06-15');
});
