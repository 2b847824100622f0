/*
 * Declares the form's route with optional params; the screen code is imported when load is called.
 */
import { route } from '@/kit/navigation/route';
import type { ManualExpenseParams } from './data/sources';

export const routes = {
  'velmor.ManualExpense.AddManualExpense': route<ManualExpenseParams | undefined>({
    screenView: 'velmor.ManualExpense.AddManualExpense',
  }),
};

export const load = () => import('./screens');
