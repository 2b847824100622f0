import { format, parseISO } from 'date-fns';
import { DATE_FORMATS } from '@/constants/years';

export const WEEK_DAYS = [
  'SUNDAY',
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
] as const;

const MINUTES_STEP = 5;
const floorToStep = (minutes: number) => minutes - (minutes % MINUTES_STEP);
const twoDigits = (value: number) => String(value).padStart(2, '0');

export const formatAMPMTo5MinuteInterval = (date: Date): string => {
  const hours = date.getHours();
  const minutes = floorToStep(date.getMinutes());
  return `${twoDigits(hours % 12 || 12)}:${twoDigits(minutes)} ${hours >= 12 ? 'pm' : 'am'}`;
};

/** A date alone means local midnight; a text that is no date gives an invalid date. */
export const getDateFromYYYYMMDD = (text: string): Date => parseISO(text);

export const getFormattedDateTimeValue = (date: Date | number | undefined, pattern: string) =>
  format(date ?? new Date(), pattern);

/** From the earliest to the latest of dates like "2022-12-28". */
export const getDateRange = (
  dates: readonly string[],
  pattern: string = DATE_FORMATS.DISPLAY_FORMAT,
): string => {
  const inOrder = [...dates].sort();
  return [inOrder[0], inOrder[inOrder.length - 1]]
    .map((date) => format(getDateFromYYYYMMDD(date), pattern))
    .join(' - ');
};

/** A point in time as the store keeps it: local time with its offset from UTC. */
export const toTimeText = (date: Date = new Date()): string =>
  format(date, DATE_FORMATS.DEFAULT_FORMAT);

export const getMonthName = (month: number, maxLength?: number | null): string => {
  const name = format(new Date(2000, month - 1, 1), 'MMMM');
  return maxLength == null || name.length <= maxLength ? name : `${name.slice(0, maxLength)}.`;
};

export const timeToUTCHHMMSSFormat = (date: Date): string =>
  [date.getUTCHours(), date.getUTCMinutes(), date.getUTCSeconds()].map(twoDigits).join(':');

export const reverseTimeToUTCHHMMSSFormat = (text: string): Date => {
  const [hours, minutes] = text.split(':').map(Number);
  const date = new Date();
  date.setUTCHours(hours, floorToStep(minutes));
  return date;
};
