import { format, startOfDay } from 'date-fns';

const isAhead = (day: Date, now: Date) => day >= startOfDay(now);

/**
 * The days on which quarterly taxes are due, from now on. The last quarter's is in the year after;
 * a deadline counts until its day has ended.
 */
export const getQuarterlyDeadlines = (now: Date): { quarter: number; day: Date }[] => {
  const year = now.getFullYear();
  return [
    { quarter: 4, day: new Date(year, 0, 15) },
    { quarter: 1, day: new Date(year, 3, 15) },
    { quarter: 2, day: new Date(year, 5, 15) },
    { quarter: 3, day: new Date(year, 8, 15) },
    { quarter: 4, day: new Date(year + 1, 0, 15) },
  ].filter(({ day }) => isAhead(day, now));
};

/** "Sept 15" */
export const getNextQuarterlyDeadline = (now: Date): string =>
  format(getQuarterlyDeadlines(now)[0].day, 'MMM d').replace('Sep ', 'Sept ');

export const getFilingDeadline = (now: Date): Date => {
  const ofThisYear = new Date(now.getFullYear(), 3, 15);
  return isAhead(ofThisYear, now) ? ofThisYear : new Date(now.getFullYear() + 1, 3, 15);
};
