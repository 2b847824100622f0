/*
 * Converts stored routines to the form and back, and expects the record that went in. A second
 * test fills in both ways of naming a monthly day and expects only the chosen one to be sent.
 */
import type { ExpenseReminderPayload } from '@/contract/records/reminders';
import {
  formatManageReminderDBResponseToUILogic as toForm,
  formatManageReminderUILogicToDBPayload as toPayload,
} from './serverFormat';

/**
 * The habit has two underscores, so replacing only the first would show.
 */
const base = { type: 'REVIEW_EXPENSES', time: '02:35:00', habit: 'WATCHING_A_MOVIE' } as const;

/**
 * The days are compared as JSON text, so their keys must stand in the order in which the converter
 * writes them.
 */
const ROUTINES: [ExpenseReminderPayload, day: unknown][] = [
  [{ ...base, frequency: 'WEEKLY', week_day: 'MON' }, 'MONDAY'],
  [
    { ...base, frequency: 'TWICE_A_MONTH', month_day: 17 },
    { isMonthlyOnWeekday: false, selectedMonthDate: 17 },
  ],
  [
    { ...base, frequency: 'MONTHLY', week: 'SECOND', week_day: 'FRI' },
    { isMonthlyOnWeekday: true, selectedFrequency: 'SECOND', selectedWeekday: 'FRIDAY' },
  ],
];

test.each(ROUTINES)('a routine comes back from the backend as it was sent: %j', (record, day) => {
  // The form's time falls on the current day, so the clock is fixed.
  jest.useFakeTimers({ now: new Date('2026-03-05T10:00:00Z') });
  const form = toForm(record);
  expect(form).toEqual({
    frequency: record.frequency,
    after: 'WATCHING A MOVIE',
    on: typeof day === 'string' ? day : JSON.stringify(day),
    around: new Date('2026-03-05T02:35:00Z'),
  });
  expect(toPayload(form)).toEqual(record);
  jest.useRealTimers();
});

test('only the way of naming the day that was chosen is sent', () => {
  const on = {
    selectedWeekday: 'SUNDAY',
    selectedFrequency: 'FIRST',
    selectedMonthDate: 12,
  };
  // A monthly record without a day is accepted here; `sent` puts its own choice in `on`.
  const form = toForm({ ...base, frequency: 'MONTHLY' });
  const sent = (isMonthlyOnWeekday: boolean) =>
    toPayload({ ...form, on: JSON.stringify({ ...on, isMonthlyOnWeekday }) });
  expect(sent(false)).toEqual({ ...base, frequency: 'MONTHLY', month_day: 12 });
  expect(sent(true)).toEqual({ ...base, frequency: 'MONTHLY', week: 'FIRST', week_day: 'SUN' });
});
