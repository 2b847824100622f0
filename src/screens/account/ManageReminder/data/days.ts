/*
 * Words the days of a monthly routine and works out the second day when it is due twice, two weeks
 * from the first. Dates and weeks both wrap around within the month.
 */
import { capitalizeText, dateDigitSuffix } from '@/constants/helpers/attribution';
import {
  parseMonthlyChoice,
  type ReminderRepeatFrequency,
  type ReviewFrequency,
} from '@/services/reviewRoutine/routine';

/**
 * Months count as 30 days here, so for days 1 to 30 the second date also stays in that range: 12
 * gives 26, 17 gives 1.
 */
const DAYS = 30;

/** The second week of the month in which a routine comes that is due twice. */
const SECOND_WEEK: Record<ReminderRepeatFrequency, { number: string; word: string }> = {
  FIRST: { number: '3rd', word: 'third' },
  SECOND: { number: '4th', word: 'fourth' },
  THIRD: { number: '1st', word: 'first' },
  FOURTH: { number: '2nd', word: 'second' },
};

export const complimentaryRepeatWeeklyFrequency = (week: ReminderRepeatFrequency) =>
  SECOND_WEEK[week].number;

const complimentaryRepeatWeeklyFrequencyText = (week: ReminderRepeatFrequency) =>
  SECOND_WEEK[week].word;

/** Two weeks later, or in the weeks before. */
export const complimentaryRepeatDateFrequency = (day: number) =>
  day + 14 > DAYS ? day + 14 - DAYS : day + 14;

export const ordinal = (day: number) => `${day}${dateDigitSuffix(String(day))}`;

/** "first-monday and third-monday", "12th and 26th"; empty while no day is chosen. */
export const handleMonthlyReminderValues = (on: string, frequency: ReviewFrequency): string => {
  // A weekday name or an empty string is not JSON of this kind and must not reach the parser.
  if (!on.includes('isMonthlyOnWeekday')) return '';
  const { isMonthlyOnWeekday, selectedMonthDate, selectedFrequency, selectedWeekday } =
    parseMonthlyChoice(on);
  // Holds the first day and its partner; the frequency decides at the end whether both are used.
  const days: string[] = [];
  if (isMonthlyOnWeekday && selectedFrequency) {
    const weekday = capitalizeText(selectedWeekday).toLowerCase();
    days.push(
      `${selectedFrequency.toLowerCase()}-${weekday}`,
      `${complimentaryRepeatWeeklyFrequencyText(selectedFrequency)}-${weekday}`,
    );
  } else if (selectedMonthDate) {
    days.push(
      ordinal(selectedMonthDate),
      ordinal(complimentaryRepeatDateFrequency(selectedMonthDate)),
    );
  }
  // With no day chosen the list is empty, and both branches give an empty string.
  return frequency === 'TWICE_A_MONTH' ? days.join(' and ') : (days[0] ?? '');
};
