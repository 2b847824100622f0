/*
 * Checks the wording of dates near today, of distant ones and of text that is no date.
 */
import { dateToFromNowDaily, dateToFromNowDailyTodayTime } from './relativeDays';

// Half past midnight: 23:59 is only 31 minutes ago and must still be "Yesterday".
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T00:30:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-01', 'Today', '00:00'],
  ['2026-03-01T09:05:00', 'Today', '09:05'],
  ['2026-02-28T23:59:00', 'Yesterday', 'Yesterday'],
  ['2026-03-02', 'Mar 2, 2026', 'Mar 2, 2026'],
  ['2025-03-01', 'Mar 1, 2025', 'Mar 1, 2025'],
  ['soon', '', ''],
])('%s is "%s", or with the time of today "%s"', (date, day, time) => {
  expect(dateToFromNowDaily(date)).toBe(day);
  expect(dateToFromNowDailyTodayTime(date)).toBe(time);
});
