/*
 * Formats the first and last of some dates as a range; a single date stands on both sides.
 */
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { DATE_FORMATS } from '@/constants/years';

/** "Dec 28, 2022 - Jan 2, 2023", from dates like "2022-12-28" in any order. */
export const getDateRange = (dates: readonly string[]): string => {
  // Sorted as a copy, since sort changes its array. Year-first, zero-padded text sorts by time.
  const inOrder = [...dates].sort();
  return [inOrder[0], inOrder[inOrder.length - 1]]
    .map((date) =>
      getFormattedDateTimeValue(getDateFromYYYYMMDD(date), DATE_FORMATS.DISPLAY_FORMAT),
    )
    .join(' - ');
};
