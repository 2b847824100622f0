import type { IncomeReminder } from '@/contract/records/reminders';
import { route } from '@/kit/navigation/route';

/** With a `reminder` the form edits it, otherwise it makes a new one. */
type FormParams =
  | {
      reminder?: IncomeReminder;
      updateReminder?: (id: IncomeReminder['id'], changes: Partial<IncomeReminder>) => void;
      addReminder?: (reminder: IncomeReminder) => void;
      reloadReminders?: () => void;
    }
  | undefined;

export const routes = {
  IncomeRemindersSetup: route<FormParams>({ screenView: 'IncomeRemindersSetup' }),
  IncomeRemindersEdit: route<FormParams>({ screenView: 'IncomeRemindersEdit' }),
};

export const load = () => import('./screens');
