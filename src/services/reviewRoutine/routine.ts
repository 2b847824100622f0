import {
  reverseTimeToUTCHHMMSSFormat,
  timeToUTCHHMMSSFormat,
  type WEEK_DAYS,
} from '@/constants/helpers/dates';
import type { ExpenseReminderPayload } from '@/contract/records/reminders';
import type { RootState } from '@/store/rootState';

export type ReviewFrequency = ExpenseReminderPayload['frequency'];
export type ReminderRepeatFrequency = NonNullable<ExpenseReminderPayload['week']>;
export type WeekDay = (typeof WEEK_DAYS)[number];

/** When expenses are reviewed, as the app keeps it and its forms edit it. */
export type ExpenseReminderForm = {
  frequency: ReviewFrequency;
  /** The habit after which the review comes; empty while none is chosen. */
  after: string;
  /** A weekday, otherwise a `MonthlyReminderChoice` as JSON; empty while none is chosen. */
  on: string;
  /** Only its time of day counts. The key is always there, so that a form knows what it lacks. */
  around: Date | undefined;
};

/** A day of each month; of two a month it is the first. */
export type MonthlyReminderChoice = {
  /** Says which of the others count. */
  isMonthlyOnWeekday: boolean;
  selectedMonthDate?: number;
  selectedFrequency?: ReminderRepeatFrequency;
  selectedWeekday?: WeekDay;
};

export const reminderReviewOptions = ['WEEKLY', 'TWICE_A_MONTH', 'MONTHLY'] as const;

/** Throws when the text is no such choice. */
export const parseMonthlyChoice = (on: string): MonthlyReminderChoice => JSON.parse(on);

/** The reminder comes at the same time in UTC, which summer time moves on the clock here. */
const today = (around: Date | string) =>
  reverseTimeToUTCHHMMSSFormat(timeToUTCHHMMSSFormat(new Date(around)));

/** The routine that the person has committed to, if any. */
export const storedRoutine = ({
  manageReminder,
}: Pick<RootState, 'manageReminder'>): ExpenseReminderForm | undefined => {
  const { after, on, around } = manageReminder;
  const frequency = reminderReviewOptions.find((option) => option === manageReminder.frequency);
  if (!frequency || !after) return undefined;
  return { frequency, after, on, around: around ? today(around) : undefined };
};
