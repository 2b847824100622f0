/*
 * Pairs the route names with their components. `ScreensOf<typeof routes>` checks the keys against
 * the route table, which is imported as a type only.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ExpenseClassificationFeedback } from './ExpenseClassificationFeedback';
import type { routes } from './routes';
import { ScheduleCallIntro } from './ScheduleCallIntro';
import { SendExpenseClassificationReport } from './SendExpenseClassificationReport';

export const screens: ScreensOf<typeof routes> = {
  ExpenseClassificationFeedback,
  ScheduleCallIntro,
  SendExpenseClassificationReport,
};
