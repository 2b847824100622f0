/*
 * Describes three screens for navigation and keeps their components out of the initial import
 * until `load` fetches the screens module.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  ExpenseClassificationFeedback: route({ screenView: 'ExpenseClassificationFeedback' }),
  ScheduleCallIntro: route({ screenView: 'ScheduleCallIntro' }),
  SendExpenseClassificationReport: route({ screenView: 'SendExpenseClassificationReport' }),
};

export const load = () => import('./screens');
