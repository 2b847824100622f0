import { formatDistanceToNow, isValid } from 'date-fns';
import { getDateFromYYYYMMDD } from './dates';

/** "3 days ago"; nothing for a text that is no date. */
export const timeAgo = (time?: string | null): string | undefined => {
  const date = getDateFromYYYYMMDD(time ?? '');
  return isValid(date) ? `${formatDistanceToNow(date)} ago` : undefined;
};
