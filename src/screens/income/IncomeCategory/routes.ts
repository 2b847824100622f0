/*
 * Declares the routes of the two category pickers with their params; the screens load by a dynamic
 * import when `load` is called.
 */
import { route } from '@/kit/navigation/route';
import type { CategoryChoiceParams } from './hooks/useCategoryChoice';

export const routes = {
  EditIncomeIrsCategory: route<
    CategoryChoiceParams & {
      /** The choice is handed back, and the caller writes it. */
      isTaxonomy?: boolean;
      /**
       * Left out, it counts as true.
       */
      shouldShowSnackbar?: boolean;
    }
  >({ screenView: 'Incomecategorylist' }),
  EditIncomeTransactionCategory: route<CategoryChoiceParams & { prevScreen?: string }>({
    screenView: 'EditIncomeTransactionCategory',
  }),
};

export const load = () => import('./screens');
