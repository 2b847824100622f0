import { isSameDay, isToday, isValid } from 'date-fns';
import { getDateFromYYYYMMDD, getMonthName } from '@/constants/helpers/dates';
import { formatDeadline, getQuarterlyDeadlinesOf } from '@/constants/helpers/taxDeadlines';
import type { QtcQuarterInfo, QtcResult } from '@/contract/records/quarterlyTax';

const monthOf = (date: string) => getMonthName(getDateFromYYYYMMDD(date).getMonth() + 1, 3);

/** "Quarter 2 - Apr. to May" */
export const getQuarterDetails = (quarter: QtcQuarterInfo): string =>
  `Quarter ${quarter.number || quarter.quarter_number} - ${monthOf(quarter.start_date)} to ${monthOf(quarter.end_date)}`;

export const getDeadline = ({ payment_deadline }: QtcQuarterInfo): string =>
  formatDeadline(getDateFromYYYYMMDD(payment_deadline));

/** What should have been paid before is due on the day of the estimate, not on one of the year's. */
export const getUrgency = (
  { payment_deadline }: QtcQuarterInfo,
  taxYear: number,
): 'overdue' | 'today' | undefined => {
  const deadline = getDateFromYYYYMMDD(payment_deadline);
  if (!isToday(deadline)) return undefined;
  const isUsual = getQuarterlyDeadlinesOf(taxYear).some((day) => isSameDay(day, deadline));
  return isUsual ? 'today' : 'overdue';
};

/** Without its quarter an estimate cannot be shown, now or when the calculator opens again. */
export const hasQuarter = ({ quarter_info }: Partial<QtcResult>): boolean =>
  [quarter_info?.start_date, quarter_info?.end_date, quarter_info?.payment_deadline].every((date) =>
    isValid(getDateFromYYYYMMDD(date ?? '')),
  );
