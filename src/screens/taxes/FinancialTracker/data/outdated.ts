import { differenceInDays } from 'date-fns';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';

const LONGEST_DAYS = 30;

/** Whether the last decision lies more than 30 full days back. Without a date it does not. */
export const isOutOfDate = (changedAt: string | null | undefined, now: Date): boolean =>
  differenceInDays(now, getDateFromYYYYMMDD(changedAt ?? '')) > LONGEST_DAYS;
