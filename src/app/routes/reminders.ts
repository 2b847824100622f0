/*
 * Describes the reminder routes as plain data.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * The full dotted string is the route's name; the link `ManageReminder` resolves to
 * `velmor.ManageReminder.SetupMyReminder`. The two income entries take no shared options, unlike
 * the six before them.
 */
export const remindersRoutes: RouteRegistration[] = [
  {
    name: 'velmor.ManageReminder.SetupMyReminder',
    screenView: 'ReminderHome',
    options: commonNavigationScreenOptions,
  },
  {
    name: 'velmor.ManageReminder.ExpenseHabitForm',
    screenView: 'ReminderFrequency',
    options: commonNavigationScreenOptions,
  },
  {
    name: 'velmor.ManageReminder.ReviewDeductionForm',
    screenView: 'ReminderDetails',
    options: commonNavigationScreenOptions,
  },
  { name: 'velmor.ManageReminder.ActionScreen', options: commonNavigationScreenOptions },
  {
    name: 'velmor.ManageReminder.ManageReminderNotificationRedirect',
    options: commonNavigationScreenOptions,
  },
  { name: 'ReminderOptions', options: commonNavigationScreenOptions },
  { name: 'IncomeRemindersSetup', screenView: 'IncomeRemindersSetup' },
  { name: 'IncomeRemindersEdit', screenView: 'IncomeRemindersEdit' },
];
