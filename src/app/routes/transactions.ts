/*
 * Lists the transaction routes. The deposit and full lists differ by their type parameter, and
 * each repeats its screenView as the screen parameter.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const transactionsRoutes: RouteRegistration[] = [
  {
    name: 'AllDeposits',
    screenView: 'Alldeposits',
    initialParams: { type: 'deposit', screen: 'Alldeposits' },
  },
  {
    name: 'AllTransactions',
    screenView: 'Alltransactions',
    initialParams: { type: 'all', screen: 'Alltransactions' },
  },
  { name: 'SingleSelectTransaction', screenView: 'SingleSelectTransaction' },
];
