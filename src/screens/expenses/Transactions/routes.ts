/*
 * Declares three routes for one list of transactions. Two of them preset `type` and `screen`;
 * `SingleSelectTransaction` has no initial params, so its caller has to pass what it needs. The
 * screens are loaded apart, through a dynamic import.
 */
import { ALL_TRANSACTION_TYPE } from '@/constants/classification';
import { route } from '@/kit/navigation/route';
import type { TransactionListParams } from './AllTransactionWrapper';

const { all, deposit } = ALL_TRANSACTION_TYPE;

/** The Expenses tab shows the same screen. */
export const routes = {
  AllTransactions: route<TransactionListParams | undefined>({
    screenView: 'Alltransactions',
    initialParams: { type: all, screen: 'Alltransactions' },
  }),
  AllDeposits: route<TransactionListParams | undefined>({
    screenView: 'Alldeposits',
    initialParams: { type: deposit, screen: 'Alldeposits' },
  }),
  SingleSelectTransaction: route<TransactionListParams | undefined>({
    screenView: 'SingleSelectTransaction',
  }),
};

export const load = () => import('./screens');
