/*
 * Checks how a monthly choice is worded when due once and when due twice.
 */
import type { MonthlyReminderChoice } from '@/services/reviewRoutine/routine';
import { handleMonthlyReminderValues } from './days';

/**
 * The week and weekday are filled in to show that they are ignored for a date.
 */
const onDay = (day: number): MonthlyReminderChoice => ({
  isMonthlyOnWeekday: false,
  selectedMonthDate: day,
  selectedFrequency: 'FIRST',
  selectedWeekday: 'SUNDAY',
});

// Day 16 is the last without a wrap: 16 + 14 is 30, while 17 + 14 is 31 and becomes 1.
test.each([
  [onDay(11), '11th', '11th and 25th'],
  [onDay(16), '16th', '16th and 30th'],
  [onDay(17), '17th', '17th and 1st'],
  [onDay(30), '30th', '30th and 14th'],
  [
    {
      isMonthlyOnWeekday: true,
      selectedFrequency: 'FOURTH',
      selectedWeekday: 'FRIDAY',
    } as const,
    'fourth-friday',
    'fourth-friday and second-friday',
  ],
])('a day of the month is named, and the second one when there are two', (choice, once, twice) => {
  const on = JSON.stringify(choice);
  expect(handleMonthlyReminderValues(on, 'MONTHLY')).toBe(once);
  expect(handleMonthlyReminderValues(on, 'TWICE_A_MONTH')).toBe(twice);
});
