import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  {
    name: 'EditExpenseIrsCategory',
    load: () => import('./EditExpenseIrsCategory'),
    screenView: 'EditExpenseIrsCategory',
  },
];
