import { format, isToday, isYesterday, parseISO } from 'date-fns';
import { DATE_FORMATS } from '../years';

const relativeTo =
  (today: (date: Date) => string) =>
  (text: string, dateFormat: string = DATE_FORMATS.DISPLAY_FORMAT): string => {
    const date = parseISO(text);
    if (Number.isNaN(date.getTime())) return '';
    if (isToday(date)) return today(date);
    return isYesterday(date) ? 'Yesterday' : format(date, dateFormat);
  };

/** "Today", "Yesterday" or the date. */
export const dateToFromNowDaily = relativeTo(() => 'Today');

/** The time of today, "Yesterday" or the date. */
export const dateToFromNowDailyTodayTime = relativeTo((date) =>
  format(date, DATE_FORMATS.TIME_FORMAT),
);
