/*
 * Checks the tax deadlines in two ways: the days that belong to a given tax year, and what is
 * still ahead at a given moment. The times have no zone, so they are read as local time, as are
 * the days that toText writes.
 */
import { format } from 'date-fns';
import {
  getDaysToFile,
  getExtendedDeadlineOf,
  getFilingDeadline,
  getFilingDeadlineOf,
  getNextQuarterlyDeadline,
  getQuarterlyDeadlines,
  getQuarterlyDeadlinesOf,
} from './taxDeadlines';

const toText = (day: Date) => format(day, 'MM-dd');

// The last quarterly payment, the filing day and the extended one fall in the year after the tax
// year. For 2027, 15 April 2028 is a Saturday and the holiday moves from Sunday to Monday, which
// leaves the 18th.
test.each([
  // 2022: Emancipation Day falls on a Saturday and is kept on the Friday, 15 April.
  [2021, '04-15 06-15 09-15 01-18', '04-18', '10-17'],
  // 2023: it falls on a Sunday and is kept on the Monday.
  [2022, '04-18 06-15 09-15 01-17', '04-18', '10-16'],
  [2026, '04-15 06-15 09-15 01-15', '04-15', '10-15'],
  // 15 January 2028 is the Saturday before Martin Luther King Day.
  [2027, '04-15 06-15 09-15 01-18', '04-18', '10-16'],
])('the taxes of %i are due on working days', (year, quarterly, filing, extended) => {
  expect(getQuarterlyDeadlinesOf(year).map(toText).join(' ')).toBe(quarterly);
  expect(toText(getFilingDeadlineOf(year))).toBe(filing);
  expect(toText(getExtendedDeadlineOf(year))).toBe(extended);
});

// The day after the deadline gives undefined, not -1.
test.each([
  ['2027-04-14T23:59', 1],
  ['2027-04-15T23:59', 0],
  ['2027-04-16T00:00', undefined],
  ['2028-04-18T12:00', 0],
])('at %s there are %s days left to file', (time, days) => {
  expect(getDaysToFile(new Date(time))).toBe(days);
});

// A deadline stays listed until midnight: Q4 of 2025 is there at 23:59 on 15 January and gone a
// minute later.
test.each([
  ['2026-01-15T23:59', 'Q4 01-15 Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Jan 15', '2026'],
  ['2026-01-16T00:00', 'Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Apr 15', '2026'],
  ['2026-04-15T12:00', 'Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Apr 15', '2026'],
  ['2026-04-16T00:00', 'Q2 06-15 Q3 09-15 Q4 01-15', 'Jun 15', '2027'],
  ['2026-08-01T00:00', 'Q3 09-15 Q4 01-15', 'Sep 15', '2027'],
  ['2026-12-31T00:00', 'Q4 01-15', 'Jan 15', '2027'],
])('deadlines ahead at %s: %s', (time, quarterly, next, filingYear) => {
  const now = new Date(time);
  const texts = getQuarterlyDeadlines(now).map(({ quarter, day }) => `Q${quarter} ${toText(day)}`);
  expect(texts.join(' ')).toBe(quarterly);
  expect(getNextQuarterlyDeadline(now)).toBe(next);
  // The fixed 04-15 holds because that day is a working day in both 2026 and 2027.
  expect(format(getFilingDeadline(now), 'yyyy-MM-dd')).toBe(`${filingYear}-04-15`);
});
