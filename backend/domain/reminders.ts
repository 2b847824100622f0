import type { ExpenseReminderPayload, IncomeReminder } from '../../src/contract/records/reminders';
import { userState } from './userState';

interface Reminders {
  incomeReminders: IncomeReminder[];
  reviewReminder: ExpenseReminderPayload | null;
}

export const remindersOf = userState(
  (): Reminders => ({ incomeReminders: [], reviewReminder: null }),
);
