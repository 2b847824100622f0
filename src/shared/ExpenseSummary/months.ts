import { APP_CURR_MONTH, APP_CURR_YEAR } from '@/constants/years';

/** By index: January is 0, in the store and in links too. */
export const monthsArray = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

export const getMonthString = (month: number): string => monthsArray[month] ?? '';

/** The last month that is over; in January there is none, so January itself. */
export const defaultMonth = Math.max(0, APP_CURR_MONTH - 1);

export const isFutureMonth = (month: number, year: number): boolean =>
  year === APP_CURR_YEAR && month > APP_CURR_MONTH;

export const isRunningMonth = (month: number, year: number): boolean =>
  year === APP_CURR_YEAR && month === APP_CURR_MONTH;

export const pastMonth = (month: number, year: number): number =>
  isFutureMonth(month, year) ? defaultMonth : month;

/** Links carry whatever somebody has typed. */
export const isMonth = (value: unknown): value is number =>
  typeof value === 'number' && value in monthsArray;
