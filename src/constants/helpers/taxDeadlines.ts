import {
  addDays,
  differenceInCalendarDays,
  format,
  isSameDay,
  isSaturday,
  isSunday,
  isWeekend,
  nextMonday,
  startOfDay,
  subDays,
} from 'date-fns';

const [JANUARY, APRIL, JUNE, SEPTEMBER, OCTOBER] = [0, 3, 5, 8, 9];

/** A holiday in Washington, and so one of the IRS. On a weekend it is kept on the day beside it. */
const getEmancipationDay = (year: number): Date => {
  const day = new Date(year, APRIL, 16);
  if (isSaturday(day)) return subDays(day, 1);
  return isSunday(day) ? addDays(day, 1) : day;
};

/** The third Monday of January. */
const getMartinLutherKingDay = (year: number): Date => nextMonday(new Date(year, JANUARY, 14));

const isFree = (day: Date) =>
  isWeekend(day) ||
  isSameDay(day, getEmancipationDay(day.getFullYear())) ||
  isSameDay(day, getMartinLutherKingDay(day.getFullYear()));

/** Taxes are due in the middle of a month, or on the next working day. */
const getDueDay = (year: number, month: number): Date => {
  let day = new Date(year, month, 15);
  while (isFree(day)) day = addDays(day, 1);
  return day;
};

/** The last day for the return of a tax year. */
export const getFilingDeadlineOf = (taxYear: number): Date => getDueDay(taxYear + 1, APRIL);

/** The same for those who asked for an extension. */
export const getExtendedDeadlineOf = (taxYear: number): Date => getDueDay(taxYear + 1, OCTOBER);

/** The days on which a tax year's four quarterly payments are due. */
export const getQuarterlyDeadlinesOf = (taxYear: number): Date[] => [
  getDueDay(taxYear, APRIL),
  getDueDay(taxYear, JUNE),
  getDueDay(taxYear, SEPTEMBER),
  getDueDay(taxYear + 1, JANUARY),
];

/** A deadline counts until its day has ended. */
const isAhead = (day: Date, now: Date) => day >= startOfDay(now);

/** The days on which quarterly taxes are due, from now on. */
export const getQuarterlyDeadlines = (now: Date): { quarter: number; day: Date }[] =>
  [now.getFullYear() - 1, now.getFullYear()]
    .flatMap((year) =>
      getQuarterlyDeadlinesOf(year).map((day, index) => ({ quarter: index + 1, day })),
    )
    .filter(({ day }) => isAhead(day, now));

/** For each of a tax year's four payments, whether it should have been made by now. */
export const getOverdueQuarters = (taxYear: number, now: Date): boolean[] =>
  getQuarterlyDeadlinesOf(taxYear).map((day) => !isAhead(day, now));

/** "Sep 15" */
export const formatDeadline = (day: Date): string => format(day, 'MMM d');

export const getNextQuarterlyDeadline = (now: Date): string =>
  formatDeadline(getQuarterlyDeadlines(now)[0].day);

const getLastDayOf = (taxYear: number, isExtended: boolean) =>
  isExtended ? getExtendedDeadlineOf(taxYear) : getFilingDeadlineOf(taxYear);

/** The next one; an extension is one for last year's return. */
export const getFilingDeadline = (now: Date, isExtended = false): Date => {
  const ofLastYear = getLastDayOf(now.getFullYear() - 1, isExtended);
  return isAhead(ofLastYear, now) ? ofLastYear : getFilingDeadlineOf(now.getFullYear());
};

/** Until last year's return is due: 0 on the last day, nothing afterwards. */
export const getDaysToFile = (now: Date, isExtended = false): number | undefined => {
  const days = differenceInCalendarDays(getLastDayOf(now.getFullYear() - 1, isExtended), now);
  return days < 0 ? undefined : days;
};
