/*
 * Turns a quarter's number and dates into one short line of text.
 */
import { getDateFromYYYYMMDD, getMonthName } from '@/constants/helpers/dates';
import type { QtcQuarterInfo } from '@/contract/records/quarterlyTax';

/**
 * Months from a Date count from 0, so April comes as 3 and is passed on as 4.
 */
const monthOf = (date: string) => getMonthName(getDateFromYYYYMMDD(date).getMonth() + 1, 3);

/** "Quarter 2 - Apr. to May" */
export const getQuarterDetails = (quarter: QtcQuarterInfo): string =>
  `Quarter ${quarter.number || quarter.quarter_number} - ${monthOf(quarter.start_date)} to ${monthOf(quarter.end_date)}`;
