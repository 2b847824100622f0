/*
 * Both routes share one form, which tells new from existing by its params.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import type { routes } from './routes';
import { SetupIncomeReminder } from './SetupIncomeReminder';

export const screens: ScreensOf<typeof routes> = {
  IncomeRemindersSetup: SetupIncomeReminder,
  IncomeRemindersEdit: SetupIncomeReminder,
};
