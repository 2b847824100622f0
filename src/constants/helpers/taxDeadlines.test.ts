import { format } from 'date-fns';
import { getFilingDeadline, getNextQuarterlyDeadline, getQuarterlyDeadlines } from './taxDeadlines';

test.each([
  ['2026-01-15T23:59', 'Q4 01-15 Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Jan 15', '2026'],
  ['2026-01-16T00:00', 'Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Apr 15', '2026'],
  ['2026-04-15T12:00', 'Q1 04-15 Q2 06-15 Q3 09-15 Q4 01-15', 'Apr 15', '2026'],
  ['2026-04-16T00:00', 'Q2 06-15 Q3 09-15 Q4 01-15', 'Jun 15', '2027'],
  ['2026-08-01T00:00', 'Q3 09-15 Q4 01-15', 'Sept 15', '2027'],
  ['2026-12-31T00:00', 'Q4 01-15', 'Jan 15', '2027'],
])('deadlines ahead at %s: %s', (time, quarterly, next, filingYear) => {
  const now = new Date(time);
  const texts = getQuarterlyDeadlines(now).map(
    ({ quarter, day }) => `Q${quarter} ${format(day, 'MM-dd')}`,
  );
  expect(texts.join(' ')).toBe(quarterly);
  expect(getNextQuarterlyDeadline(now)).toBe(next);
  expect(format(getFilingDeadline(now), 'yyyy-MM-dd')).toBe(`${filingYear}-04-15`);
});
