import { capitalizeText } from '@/constants/helpers/attribution';
import type { ReviewFrequency } from '@/services/reviewRoutine/routine';
import {
  formatReminderHabitOptionsTextToValue,
  formatReminderHabitOptionsValueToText,
  reminderHabitOptions,
} from '../data/habits';

/** One habit to choose: what the list shows, and what the routine keeps. */
export type HabitOption = { text: string; value: string };

/** The habits that the app proposes for a frequency. */
export const builtInHabits = (frequency: ReviewFrequency): HabitOption[] =>
  reminderHabitOptions[frequency].map((value) => ({ text: capitalizeText(value), value }));

/** "  Walk the dog " becomes "Walk_the_dog": the backend keeps only the first letter as typed. */
export const customHabitOf = (typed: string): HabitOption => {
  const text = typed.trim();
  const value = text.slice(0, 1) + formatReminderHabitOptionsTextToValue(text.slice(1));
  return { text, value };
};

/** The habits of the backend, then those that were added while they were on their way. */
export const mergeHabits = (
  values: readonly string[],
  added: readonly HabitOption[],
): HabitOption[] => {
  const loaded = [...new Set(values)].map((value) => ({
    text: formatReminderHabitOptionsValueToText(value),
    value,
  }));
  return [...loaded, ...added.filter(({ value }) => !values.includes(value))];
};
