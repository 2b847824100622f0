/*
 * Describes the months and quarters of a year and turns a tracker's amounts into the series that a
 * graph draws. Each graph option has its own rules: which list of the details to read, how to
 * label a period, when it starts and how to write it out. Both kinds of quarter come from one
 * builder that needs only their last days. A series is read by position, so index 0 is the first
 * period of the year in the labels, the dates and the amounts alike.
 */
import { addDays, format } from 'date-fns';
import { MONTH_NAMES } from '@/constants/years';
import type { FinTrackerDetails, FinTrackerPeriod } from '@/contract/records/finTracker';
import { GRAPH_CARD_OPTIONS, type GraphCardOption } from '../GraphCard/options';
import { NUMBER_OF_TICKS_X_AXIS } from './constants';

type Period = { index: number; appYear: number };

type PeriodRules = {
  dataKey: 'monthly' | 'quarterly' | 'irs_quarterly';
  labels: readonly string[];
  startOf: (period: Period) => Date;
  dateFormatter: (period: Period) => string;
};

export type GraphPeriodConfig = Omit<PeriodRules, 'startOf'> & {
  /** Whether the period has started. */
  filter: (period: Period) => boolean;
};

type DateInYear = readonly [month: number, day: number];

/** One list for each year, made at its first use. */
const lastDays = (days: readonly DateInYear[]) => {
  // Callers for the same year share one list and its dates, so a date from it must not be changed
  // in place.
  const lists = new Map<number, readonly Date[]>();
  return (year: number) => {
    // Months are written from 1 here but counted from 0 by Date, so [3, 31] becomes month 2, day
    // 31.
    const known = lists.get(year) ?? days.map(([month, day]) => new Date(year, month - 1, day));
    lists.set(year, known);
    return known;
  };
};

export const getQuarterDates = lastDays([
  [3, 31],
  [6, 30],
  [9, 30],
  [12, 31],
]);
/** The quarters for which taxes are paid in advance; they are not equally long. */
export const getIRSQuarterDates = lastDays([
  [3, 31],
  [5, 31],
  [8, 31],
  [12, 31],
]);

const QUARTERS = ['Q1', 'Q2', 'Q3', 'Q4'];

const quarters = (
  dataKey: PeriodRules['dataKey'],
  lastDaysOf: (year: number) => readonly Date[],
): PeriodRules => {
  // A quarter starts the day after the one before it ends, and the first on January 1. With the
  // IRS dates, index 1 takes March 31 and adds a day, which gives April 1; its text for 2024 is
  // "Q2: April 1 - May 31, 2024".
  const startOf = ({ index, appYear }: Period) =>
    index === 0 ? new Date(appYear, 0, 1) : addDays(lastDaysOf(appYear)[index - 1], 1);
  return {
    dataKey,
    labels: QUARTERS,
    startOf,
    dateFormatter: (period) => {
      const start = period.index === 0 ? 'Jan 01' : format(startOf(period), 'MMMM d');
      const end = format(lastDaysOf(period.appYear)[period.index], 'MMMM d, yyyy');
      return `${QUARTERS[period.index]}: ${start} - ${end}`;
    },
  };
};

const startOfMonth = ({ index, appYear }: Period) => new Date(appYear, index, 1);

export const GRAPH_PERIODS: Record<GraphCardOption, PeriodRules> = {
  [GRAPH_CARD_OPTIONS.MONTHLY]: {
    dataKey: 'monthly',
    labels: MONTH_NAMES,
    startOf: startOfMonth,
    dateFormatter: (period) => format(startOfMonth(period), 'LLLL, yyyy'),
  },
  [GRAPH_CARD_OPTIONS.QUARTERLY]: quarters('quarterly', getQuarterDates),
  [GRAPH_CARD_OPTIONS.IRS_QUARTERLY]: quarters('irs_quarterly', getIRSQuarterDates),
};

/** Undefined stands for a period that has not started. */
export type GraphValue = number | undefined;

/** The amounts of all started periods, and empty places up to the width of a graph. */
export const getPeriodSeries = (
  details: FinTrackerDetails | undefined,
  { dataKey, filter }: GraphPeriodConfig,
  appYear: number,
  amountOf: (period: FinTrackerPeriod) => number,
): GraphValue[] =>
  (details?.[dataKey] ?? []).flatMap((period, index) => {
    // A started period keeps its amount at any index. One that has not started leaves a gap below
    // the tick count and is dropped beyond it, so a long series ends with its started periods.
    // Without details the series is empty.
    if (filter({ index, appYear })) return [amountOf(period)];
    return index < NUMBER_OF_TICKS_X_AXIS ? [undefined] : [];
  });
