import { addSeconds, format } from 'date-fns';
import { getExtendedDeadlineOf, getFilingDeadlineOf } from './helpers/taxDeadlines';

const startedAt = new Date();

/** Taken once, in the local time of the device: a new year counts from the next start of the app. */
export const APP_CURR_YEAR = startedAt.getFullYear();
/** January is 0. */
export const APP_CURR_MONTH = startedAt.getMonth();
export const APP_PREV_YEAR = APP_CURR_YEAR - 1;
export const SUPPORTED_YEARS: readonly number[] = [APP_PREV_YEAR, APP_CURR_YEAR];
export const APP_DEFAULT_YEAR = APP_PREV_YEAR;

/** For what people count while a year runs, such as miles. */
export const soFarIn = (year: number) =>
  year < APP_CURR_YEAR ? `in ${year}` : `so far in ${year}`;

/** One value for each supported year. */
export type AppYearMap<T> = Record<number, T>;

export const createAppYearMap = <T>(valueForYear: (year: number) => T): AppYearMap<T> => ({
  [APP_PREV_YEAR]: valueForYear(APP_PREV_YEAR),
  [APP_CURR_YEAR]: valueForYear(APP_CURR_YEAR),
});

// The offsets are those of US Eastern time at each date, wherever the device is.
const instant = (rest: string) => () =>
  new Date(`${String(APP_CURR_YEAR).padStart(4, '0')}-${rest}`);

const endOf = (day: Date) => instant(`${format(day, 'MM-dd')}T23:59:59.000-04:00`);
const deadline1End = endOf(getFilingDeadlineOf(APP_PREV_YEAR));
const deadline2End = endOf(getExtendedDeadlineOf(APP_PREV_YEAR));

export const DEADLINE_STRINGS = {
  deadline1Start: instant('01-01T00:00:00.000-05:00'),
  deadline1End,
  deadline1EndActual: instant('04-18T23:59:59.000-04:00'),
  deadline2Start: () => addSeconds(deadline1End(), 1),
  deadline2End,
  deadline3Start: () => addSeconds(deadline2End(), 1),
  deadline3End: instant('12-31T23:59:59.000-05:00'),
} as const;

export const DATE_FORMATS = {
  DEFAULT_FORMAT: "yyyy-MM-dd'T'HH:mm:ssxxx",
  DISPLAY_FORMAT: 'MMM d, yyyy',
  TIME_FORMAT: 'HH:mm',
} as const;

export const MONTH_NAMES = [
  'JAN',
  'FEB',
  'MAR',
  'APR',
  'MAY',
  'JUN',
  'JUL',
  'AUG',
  'SEP',
  'OCT',
  'NOV',
  'DEC',
] as const;

const MEDICAL_THRESHOLD_PERCENT = 7.5;

/** Tax year to the percentage of income above which medical expenses are deductible. */
export const medicalDeductedPercentage: Readonly<Record<number, number>> = Object.fromEntries(
  [2021, 2022, 2023, ...SUPPORTED_YEARS].map((year) => [year, MEDICAL_THRESHOLD_PERCENT]),
);

export const MINIMUM_SUPPORTED_YEAR_FOR_CPA_REPORT = 2023;

export const SESSION_INACTIVITY_TIMER_MINS = 30;
export const DAY_INACTIVITY_TIMER_HOURS = 24;
/** Milliseconds after which a loading overlay that still shows is reported as slow. */
export const LOADING_TIME_THREASHOLD = 10000;
