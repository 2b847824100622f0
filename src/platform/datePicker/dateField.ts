import { format, isValid, parse } from 'date-fns';
import type { DatePickerMode } from './types';

const FIELDS = {
  date: { type: 'date', pattern: 'yyyy-MM-dd', label: 'Date' },
  time: { type: 'time', pattern: 'HH:mm', label: 'Time' },
  datetime: { type: 'datetime-local', pattern: "yyyy-MM-dd'T'HH:mm", label: 'Date and time' },
} as const;

type Limits = { minimumDate?: Date; maximumDate?: Date };

/** How a browser's own field writes and reads the dates of a mode. */
export const dateField = (mode: DatePickerMode, { minimumDate, maximumDate }: Limits = {}) => {
  const { type, pattern, label } = FIELDS[mode];
  const write = (date: Date) => format(date, pattern);
  const min = minimumDate && write(minimumDate);
  const max = maximumDate && write(maximumDate);
  return {
    attributes: { type, min, max, 'aria-label': label },
    write,
    /** A person can type past the limits; such a date is none. */
    read: (text: string, reference: Date): Date | undefined => {
      const isOutside = Boolean((min && text < min) || (max && text > max));
      const date = parse(text, pattern, reference);
      return text && !isOutside && isValid(date) ? date : undefined;
    },
  };
};
