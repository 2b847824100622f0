/*
 * Turns the fields of a routine into one readable sentence, with the variable parts highlighted.
 */
import { capitalizeText } from '@/constants/helpers/attribution';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';
import { handleMonthlyReminderValues } from '../data/days';
import { formatReminderHabitOptionsValueToText } from '../data/habits';

/**
 * Keeps the time and its am or pm on one line.
 */
const NO_BREAK = '\u00A0';

const Value = ({ children }: { children: string }) => (
  <Text type="H6" fontWeight="SemiBold" color={themeColor.velmorGreen}>
    {children}
  </Text>
);

/**
 * The on field has two forms: a weekday name such as MONDAY, which becomes 'monday', or a JSON
 * string with the monthly choice, where day 12 gives '12th and 26th' for TWICE_A_MONTH. Without a
 * habit in after, the day stays blank.
 */
const dayOf = ({ frequency, after, on }: ExpenseReminderForm) => {
  if (!after) return '';
  return frequency === 'WEEKLY' ? on.toLowerCase() : handleMonthlyReminderValues(on, frequency);
};

/** The routine as the user would say it. */
export const RoutineSentence = ({ routine }: { routine: ExpenseReminderForm }) => {
  const { frequency, after, around } = routine;
  return (
    <Text type="H6" center accessibilityRole="header">
      I will review possible deductions <Value>{capitalizeText(frequency).toLowerCase()}</Value> on{' '}
      <Value>{dayOf(routine)}</Value> after{' '}
      <Value>{formatReminderHabitOptionsValueToText(after).toLowerCase()}</Value> around{' '}
      <Value>{around ? getFormattedDateTimeValue(around, `h:mm'${NO_BREAK}'aaa`) : ''}</Value>
    </Text>
  );
};
