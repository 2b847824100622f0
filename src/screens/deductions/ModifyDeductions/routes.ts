import { route } from '@/kit/navigation/route';
import type { ModifyExpensesParams, ModifyPercentageParams } from './data/params';

export const routes = {
  ModifyExpenses: route<ModifyExpensesParams>({ screenView: 'ModifyExpenses' }),
  // The screen tells by itself what it was opened for.
  ModifyPercentage: route<ModifyPercentageParams | undefined>(),
};

export const load = () => import('./screens');
