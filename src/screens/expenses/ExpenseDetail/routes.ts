import { commonNavigationScreenOptions } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { ExpenseDetailParams } from '@/shared/TransactionList/expenseDetailParams';

export const routes = {
  ExpenseDetail: route<ExpenseDetailParams | undefined>({
    screenView: 'ExpenseDetail',
    options: commonNavigationScreenOptions,
    // All ids: the first expense of a merchant opens on top of the merchant, like the others.
    getId: ({ params }) => params?.expenseIds?.join(),
  }),
};

export const load = () => import('./screens');
