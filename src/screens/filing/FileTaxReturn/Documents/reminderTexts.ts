/*
 * Picks the reminder for a given day, or none outside the month of the extended deadline and after
 * it.
 */
import { format, isSameMonth, startOfDay } from 'date-fns';
import { getExtendedDeadlineOf } from '@/constants/helpers/taxDeadlines';

const LAST_SAFE_DAY = 12;

/** Who got an extension has until the middle of October. */
export const getDeadlineReminder = (today: Date): { title: string; text?: string } | undefined => {
  // A return is filed in the year after its own, so a day in 2026 asks for the deadline of 2025.
  const lastDay = getExtendedDeadlineOf(today.getFullYear() - 1);
  // The time of day is dropped, so the last day itself still counts.
  if (!isSameMonth(today, lastDay) || startOfDay(today) > lastDay) return undefined;
  if (today.getDate() <= LAST_SAFE_DAY)
    return {
      title: 'Share your documents by Oct. 12, so we can file your return by the deadline.',
    };
  return {
    title: `At this point, we may not make the ${format(lastDay, 'MMM. d')} deadline – but it’s okay.`,
    text: 'The IRS allows you to e-file until November. Just make sure you pay the tax you owe to avoid more penalties.',
  };
};
