/*
 * Pins the date helpers to exact results in local time and in UTC. Expectations built from local
 * parts, such as new Date(2024, 2, 5), hold in whatever time zone the tests run. The reminder
 * tests replace the clock, because reverseTimeToUTCHHMMSSFormat starts from the current moment.
 */
import {
  formatAMPMTo5MinuteInterval,
  getDateFromYYYYMMDD,
  getDateRange,
  getFormattedDateTimeValue,
  getMonthName,
  reverseTimeToUTCHHMMSSFormat,
  timeToUTCHHMMSSFormat,
  toTimeText,
} from './dates';

/**
 * Months count from 0, so 2 is March. The 9 seconds show up only in the stored form.
 */
const at = (hours: number, minutes: number) => new Date(2024, 2, 5, hours, minutes, 9);

test.each([
  [0, 3, '12:00 am'],
  [9, 37, '09:35 am'],
  [12, 0, '12:00 pm'],
  [23, 59, '11:55 pm'],
])('shows %i:%i on the five-minute grid', (hours, minutes, shown) => {
  expect(formatAMPMTo5MinuteInterval(at(hours, minutes))).toBe(shown);
});

// A name is cut, and given its full stop, only when it is too long: "September" becomes "Sep.",
// but "May" fits.
test.each([
  [2, undefined, 'February'],
  [7, null, 'July'],
  [9, 3, 'Sep.'],
  [5, 3, 'May'],
])('names month %i at most %p letters long', (month, maxLength, name) => {
  expect(getMonthName(month, maxLength)).toBe(name);
});

test('reads a date alone as local midnight and anything else as an invalid date', () => {
  expect(getDateFromYYYYMMDD('2024-03-05')).toEqual(new Date(2024, 2, 5));
  expect(getDateFromYYYYMMDD('2024-03-05T10:00:00-05:00')).toEqual(
    new Date('2024-03-05T15:00:00Z'),
  );
  for (const text of ['', 'soon', '2024-13-40']) {
    expect(getDateFromYYYYMMDD(text).getTime()).toBeNaN();
  }
});

test('a range of dates is written out across the turn of the year', () => {
  // Out of order, to show that the helper sorts them itself.
  const dates = ['2023-01-02', '2022-12-28', '2022-12-30'];
  expect(getDateRange(dates)).toBe('Dec 28, 2022 - Jan 2, 2023');
  expect(getDateRange(dates, 'MMM d')).toBe('Dec 28 - Jan 2');
  expect(getDateRange(['2023-03-03'])).toBe('Mar 3, 2023 - Mar 3, 2023');
});

test('writes times for people and for the store', () => {
  expect(getFormattedDateTimeValue(at(14, 7), 'MMM d, yyyy')).toBe('Mar 5, 2024');
  expect(getFormattedDateTimeValue(at(14, 7), 'h:mm aaa')).toBe('2:07 pm');
  // The offset depends on the machine's time zone, so only its shape is checked.
  expect(toTimeText(at(14, 7))).toMatch(/^2024-03-05T14:07:09[+-]\d\d:\d\d$/);
});

describe('a reminder time', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-03-05T20:41:30Z') });
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  // Minutes go down to a multiple of five and the seconds stay those of the clock: 09:59:59 gives
  // 09:55:30.
  test.each([
    ['09:59:59', '09:55'],
    ['00:04:00', '00:00'],
    ['14:32:00', '14:30'],
  ])('%s comes back today at %s UTC', (stored, time) => {
    expect(reverseTimeToUTCHHMMSSFormat(stored).toISOString()).toBe(`2024-03-05T${time}:30.000Z`);
  });

  test('is stored with two digits each', () => {
    expect(timeToUTCHHMMSSFormat(new Date('2024-03-05T03:04:05Z'))).toBe('03:04:05');
  });
});
