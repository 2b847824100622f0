import type { ExpenseReminderPayload, IncomeReminder } from '../../src/contract/records/reminders';
import { userState } from './userState';

interface Reminders {
  incomeReminders: IncomeReminder[];
  reviewReminder: ExpenseReminderPayload | null;
  /** Habits of the user's own, after which a review may come. */
  customHabits: string[];
}

export const remindersOf = userState(
  (): Reminders => ({ incomeReminders: [], reviewReminder: null, customHabits: [] }),
);
