/*
 * Translates a review routine between the app's form and the backend's record, in both directions.
 * Habits swap spaces for underscores, weekdays are shortened or written out, and a monthly day
 * travels as JSON in the form's `on`.
 */
import {
  reverseTimeToUTCHHMMSSFormat,
  timeToUTCHHMMSSFormat,
  WEEK_DAYS,
} from '@/constants/helpers/dates';
import type { ExpenseReminderPayload } from '@/contract/records/reminders';
import {
  type ExpenseReminderForm,
  type MonthlyReminderChoice,
  parseMonthlyChoice,
} from './routine';

const SHORT_WEEK_DAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'] as const;

/**
 * "MONDAY" gives "MON"; an empty or missing weekday matches none and gives `undefined`.
 */
const shortened = (weekday = '') => SHORT_WEEK_DAYS.find((short) => weekday.startsWith(short));
/**
 * The check comes first because an empty text is contained in any weekday and would find the first
 * one.
 */
const inFull = (short?: string) =>
  short ? WEEK_DAYS.find((weekday) => weekday.includes(short)) : undefined;

const dayOf = ({ frequency, on }: ExpenseReminderForm) => {
  // Has to return before the parsing below: a weekly `on` is a bare weekday, not JSON.
  if (frequency === 'WEEKLY') return { week_day: shortened(on) };
  const choice = parseMonthlyChoice(on);
  return choice.isMonthlyOnWeekday
    ? { week: choice.selectedFrequency, week_day: shortened(choice.selectedWeekday) }
    : { month_day: choice.selectedMonthDate };
};

/** Throws for a monthly routine without a day. The weekday stays local, though the time is in UTC. */
export const formatManageReminderUILogicToDBPayload = (
  form: ExpenseReminderForm,
): ExpenseReminderPayload => {
  if (!form.around) throw new Error('A review routine needs a time');
  return {
    frequency: form.frequency,
    type: 'REVIEW_EXPENSES',
    time: timeToUTCHHMMSSFormat(form.around),
    habit: form.after.replaceAll(' ', '_'),
    ...dayOf(form),
  };
};

/** Throws when what makes a routine is missing. */
export const formatManageReminderDBResponseToUILogic = (
  record: Partial<ExpenseReminderPayload>,
): ExpenseReminderForm => {
  const { frequency, time, habit, week, week_day, month_day } = record;
  if (!frequency || !time || !habit) throw new Error('The stored review routine is incomplete');
  const weekday = inFull(week_day);
  // A weekday counts only together with a week. Fields that are `undefined` vanish in the JSON, so
  // day 17 is kept as {"isMonthlyOnWeekday":false,"selectedMonthDate":17}.
  const choice: MonthlyReminderChoice = {
    isMonthlyOnWeekday: Boolean(week && week_day),
    selectedMonthDate: month_day,
    selectedFrequency: week,
    selectedWeekday: weekday,
  };
  return {
    frequency,
    after: habit.replaceAll('_', ' '),
    on: frequency === 'WEEKLY' ? (weekday ?? '') : JSON.stringify(choice),
    around: reverseTimeToUTCHHMMSSFormat(time),
  };
};
