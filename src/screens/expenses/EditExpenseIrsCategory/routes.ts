/*
 * Declares one route whose category picker params may be left out; the screen module loads on
 * demand.
 */
import { route } from '@/kit/navigation/route';
import type { IrsCategoryPickerParams } from '@/shared/Taxonomy/pickerRoute';

export const routes = {
  EditExpenseIrsCategory: route<IrsCategoryPickerParams | undefined>({
    screenView: 'EditExpenseIrsCategory',
  }),
};

export const load = () => import('./screens');
