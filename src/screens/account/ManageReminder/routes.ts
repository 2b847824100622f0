import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';

/** Where whoever asked for a routine goes on once it stands. */
export type FallBack = { cb?: (params?: object) => void; params?: object };

type Opener = {
  fallBack?: FallBack;
  /** The way back leads to the home instead of to the screen before. */
  shouldGoHomeOnBack?: boolean;
};

type SetUpParams = Opener | undefined;

type WithRoutine = { manageReminderExpenseHabitFormInitialState: ExpenseReminderForm };

/** A routine with a habit stands already, and the form edits it. */
type ReviewFormParams = WithRoutine & { fallBack?: FallBack };

type ActionScreenParams = { fallBack?: FallBack } & (
  | ({ actionScreenType: 'commitToRoutine' } & WithRoutine)
  | ({ actionScreenType: 'editRoutine' } & WithRoutine)
  /** `isUpdate`: another routine stood before. */
  | { actionScreenType: 'congrats'; isUpdate: boolean }
  | { actionScreenType: 'deleteSuccess' }
);

export const routes = {
  'velmor.ManageReminder.SetupMyReminder': route<SetUpParams>({
    screenView: 'ReminderHome',
    options,
  }),
  'velmor.ManageReminder.ExpenseHabitForm': route<SetUpParams>({
    screenView: 'ReminderFrequency',
    options,
  }),
  'velmor.ManageReminder.ReviewDeductionForm': route<ReviewFormParams>({
    screenView: 'ReminderDetails',
    options,
  }),
  'velmor.ManageReminder.ActionScreen': route<ActionScreenParams>({ options }),
  'velmor.ManageReminder.ManageReminderNotificationRedirect': route({ options }),
  ReminderOptions: route({ options }),
};

export const load = () => import('./screens');
