import { endOfDay, isValid, isWithinInterval, parseISO } from 'date-fns';

const isDay = (text: string) => !text.includes('T');

/** Both bounds are included, and an end without a time of day lasts until midnight. */
export const isWindowOpen = (
  from: string | undefined,
  until: string | undefined,
  now: Date,
): boolean => {
  if (!from || !until) return false;
  const [start, last] = [parseISO(from), parseISO(until)];
  if (!isValid(start) || !isValid(last)) return false;
  const end = isDay(until) ? endOfDay(last) : last;
  return start <= end && isWithinInterval(now, { start, end });
};
