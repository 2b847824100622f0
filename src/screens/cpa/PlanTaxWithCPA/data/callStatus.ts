/*
 * Defines the two outcomes of the planning screen and words a call's start for display.
 */
import { format, isValid } from 'date-fns';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';

export const CPACallStatus = { SCHEDULED: 'SCHEDULED', LATER: 'LATER' } as const;
export type CPACallStatus = keyof typeof CPACallStatus;

/** Such as "Sept. 5, 2024 at 3:05 PM". */
export const describeCallDate = (start?: string | null): string => {
  const date = getDateFromYYYYMMDD(start ?? '');
  if (!isValid(date)) return '';
  // date-fns shortens September to "Sep"; the other months pass through unchanged, so May becomes
  // "May." below.
  const month = format(date, 'LLL').replace('Sep', 'Sept');
  return `${month}. ${format(date, "d, yyyy 'at' h:mm aa")}`;
};
