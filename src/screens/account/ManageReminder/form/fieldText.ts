/*
 * Turns the stored value of one field into the text a person reads. The whole form is needed
 * because the frequency decides how 'on' is stored.
 */
import { capitalizeText } from '@/constants/helpers/attribution';
import { formatAMPMTo5MinuteInterval } from '@/constants/helpers/dates';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';
import { handleMonthlyReminderValues } from '../data/days';
import type { FormField } from '../data/form';
import { formatReminderHabitOptionsValueToText } from '../data/habits';

/** What a field of the form shows; empty while nothing is chosen. */
export const fieldText = (field: FormField, form: ExpenseReminderForm): string => {
  const { frequency, after, on, around } = form;
  switch (field) {
    case 'frequency':
      return capitalizeText(frequency);
    case 'after':
      return formatReminderHabitOptionsValueToText(after);
    case 'on':
      // A weekly day is a bare word such as 'MONDAY'. Otherwise it is JSON, and a monthly choice
      // of THIRD and FRIDAY reads 'third-friday'.
      return frequency === 'WEEKLY'
        ? capitalizeText(on)
        : handleMonthlyReminderValues(on, frequency);
    case 'around':
      return around ? formatAMPMTo5MinuteInterval(around) : '';
  }
};
