/*
 * Pairs the route names with the components that show them. The route table reaches this module
 * through the dynamic import in its `load`, so naming a route does not pull in the screens.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ManageReminderActionScreen } from './action/ManageReminderActionScreen';
import { ManageReminderNotificationRedirect } from './entry/ManageReminderNotificationRedirect';
import { ReminderOptions } from './entry/ReminderOptions';
import { SetupMyReminder } from './entry/SetupMyReminder';
import { ManageReminderExpenseHabitForm } from './form/ManageReminderExpenseHabitForm';
import { ManageReminderReviewDeductionForm } from './form/ManageReminderReviewDeductionForm';
import type { routes } from './routes';

/**
 * `routes` is imported as a type only, which leaves no import back to the table at run time.
 */
export const screens: ScreensOf<typeof routes> = {
  'velmor.ManageReminder.SetupMyReminder': SetupMyReminder,
  'velmor.ManageReminder.ExpenseHabitForm': ManageReminderExpenseHabitForm,
  'velmor.ManageReminder.ReviewDeductionForm': ManageReminderReviewDeductionForm,
  'velmor.ManageReminder.ActionScreen': ManageReminderActionScreen,
  'velmor.ManageReminder.ManageReminderNotificationRedirect': ManageReminderNotificationRedirect,
  ReminderOptions,
};
