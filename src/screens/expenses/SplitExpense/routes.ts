/*
 * Names the three screens of splitting an expense with the parameters each of them takes. The
 * review gets what the first screen got plus the parts, so the split travels through the route
 * parameters.
 */
import type { TransactionId } from '@/contract/records/transactions';
import { commonNavigationScreenOptions as options } from '@/kit/navigation/options';
import { route } from '@/kit/navigation/route';
import type { PostDetailAction } from '@/shared/TransactionList/expenseDetailParams';
import type { SplitPart } from './data/splitRules';

type SplitParams = {
  /** Of an expense, or of one that was split before. */
  transactionId: TransactionId;
  /** Told once the split is stored. */
  postAction?: PostDetailAction;
};

export const routes = {
  SplitExpense: route<SplitParams>({ screenView: 'SplitExpense', options }),
  ReviewSplitExpense: route<
    SplitParams & { expenses: SplitPart[]; hasExistingChildExpense: boolean }
  >({ screenView: 'ReviewSplitExpense', options }),
  SplitExpenseDetail: route<{ transactionId: TransactionId; parentTransactionId: TransactionId }>({
    screenView: 'SplitExpenseDetail',
    options,
    // The transaction serves as the identity of the screen, so opening another part of the split
    // does not just put new parameters into the detail that is already open.
    getId: ({ params }) => params && String(params.transactionId),
  }),
};

export const load = () => import('./screens');
