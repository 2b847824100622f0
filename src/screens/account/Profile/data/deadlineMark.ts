import { formatDeadline, getDaysToFile, getFilingDeadline } from '@/constants/helpers/taxDeadlines';

/** What is said beside the tax filing, as long as last year's return can be filed in time. */
export const getDeadlineMark = (now: Date, isExtended: boolean): string | undefined => {
  const days = getDaysToFile(now, isExtended);
  if (days === undefined) return undefined;
  if (days === 0) return 'Last day to file';
  // Half a year says less in days.
  if (isExtended) return `Extended to ${formatDeadline(getFilingDeadline(now, isExtended))}`;
  return days === 1 ? '1 day to deadline' : `${days} days to deadline`;
};
