/*
 * Works out when the report is due and yields the time left, split into hours, minutes and
 * seconds. The end starts as a guess, is settled once by the first successful load, and a timer
 * then measures the distance to it each second until nothing is left.
 */
import { useEffect, useState } from 'react';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { CpaReportData } from '@/contract/records/cpa';
import { CPA_REPORT_STATUS, getCpaReport } from '@/store/slices/cpaReport';
import { useSelector } from '@/store/useSelector';

const USUAL_PREPARATION_MS = 10_800_000;
const TICK_MS = 1000;

/**
 * A finished counter ends now, leaving zero; a report not started, or with an unreadable date,
 * gets the usual three hours.
 */
const getEnd = ({ status, counter_ends_at = '' }: CpaReportData): number => {
  if (status === CPA_REPORT_STATUS.COUNTER_ENDED) return Date.now();
  const end =
    status === CPA_REPORT_STATUS.COUNTER_STARTED
      ? getDateFromYYYYMMDD(counter_ends_at).getTime()
      : Number.NaN;
  return Number.isNaN(end) ? Date.now() + USUAL_PREPARATION_MS : end;
};

const secondsUntil = (end: number) => Math.max(0, Math.trunc((end - Date.now()) / TICK_MS));

/** Counts down to the end of the preparation, as it is known when the report has first loaded. */
export const useCpaReportCounter = () => {
  const report = useSelector(getCpaReport);
  const isLoaded = useSelector(({ cpaReport }) => cpaReport.status === REDUX_STATUS.SUCCEEDED);
  const [end, setEnd] = useState(() => getEnd(report));
  const [isFinal, setIsFinal] = useState(isLoaded);
  const [remaining, setRemaining] = useState(() => secondsUntil(end));
  // Setting state while rendering makes React render again at once, before the guess is shown;
  // isFinal keeps this from looping.
  if (isLoaded && !isFinal) {
    const loadedEnd = getEnd(report);
    setIsFinal(true);
    setEnd(loadedEnd);
    setRemaining(secondsUntil(loadedEnd));
  }

  const isCounterEnded = remaining <= 0;
  useEffect(() => {
    if (isCounterEnded) return;
    // Timers stand still in the background: what is left is read from the clock.
    const timer = setInterval(() => setRemaining(secondsUntil(end)), TICK_MS);
    return () => clearInterval(timer);
  }, [end, isCounterEnded]);

  // For example, 3725 seconds give 1 hour, 2 minutes and 5 seconds.
  const hours = Math.floor(remaining / 3600);
  return {
    hours,
    minutes: Math.floor((remaining - hours * 3600) / 60),
    seconds: remaining % 60,
    isCounterEnded,
  };
};
