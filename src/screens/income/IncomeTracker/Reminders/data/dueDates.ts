/*
 * Works out how far off a reminder is and turns that into labels, colours and an order. Each call
 * reads the clock again, so results hold for the moment of drawing. Sorting compares the date
 * strings themselves, which gives the order of time as long as they are written year first with
 * padded parts, and works on a copy, so the list in state stays as it is.
 */
import { differenceInCalendarDays, differenceInCalendarMonths } from 'date-fns';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import type { IncomeReminder } from '@/contract/records/reminders';
import { themeColor } from '@/kit/theme';

type Dated = Pick<IncomeReminder, 'expected_date'>;

/** Months from now; negative when past. */
export const monthsUntilDue = ({ expected_date }: Dated) =>
  differenceInCalendarMonths(getDateFromYYYYMMDD(expected_date), new Date());

/**
 * Goes by calendar month, not by distance: on the last day of a month, a reminder due tomorrow
 * gives 1 and is not due this month.
 */
export const isDueThisMonth = (reminder: Dated) => monthsUntilDue(reminder) === 0;

/** "JUN. 01, 2024" */
export const getDateText = ({ expected_date }: Dated) =>
  getFormattedDateTimeValue(getDateFromYYYYMMDD(expected_date), 'MMM. dd, yyyy').toUpperCase();

/**
 * Keys are calendar days from today; other distances fall back to the written date.
 */
const NEAR_DAYS: Record<number, string> = {
  [-1]: 'DUE YESTERDAY',
  0: 'DUE TODAY',
  1: 'DUE TOMORROW',
};

/**
 * Three days ahead gives 3, hence 'DUE ON' with the date in silver. Today gives 0 and green, and
 * yesterday gives -1 and orange.
 */
export const getDueLabel = (reminder: Dated) => {
  // Counts calendar days, so late in the evening a reminder for tomorrow still gives 1.
  const days = differenceInCalendarDays(getDateFromYYYYMMDD(reminder.expected_date), new Date());
  const colorOfLater = days > 0 ? themeColor.silver : themeColor.successGreen;
  return {
    text: NEAR_DAYS[days] ?? `DUE ON ${getDateText(reminder)}`,
    color: days < 0 ? themeColor.velmorOrange : colorOfLater,
  };
};

/** The earliest first. */
export const inOrderOfDate = (reminders: readonly IncomeReminder[]) =>
  [...reminders].sort((one, other) => one.expected_date.localeCompare(other.expected_date));
