/*
 * Registers one screen whose params may be left out, and loads its code through a dynamic import.
 */
import { route } from '@/common/navigation/route';
import type { IrsCategoryPickerParams } from '@/common/Taxonomy/pickerRoute';

export const routes = {
  EditExpenseIrsCategory: route<IrsCategoryPickerParams | undefined>({
    screenView: 'EditExpenseIrsCategory',
  }),
};

export const load = () => import('./screens');
