import type { SwipeAction } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

/** What the expense detail is opened with from a list. */
export type ExpenseDetailParams = {
  navBarText: string;
  expenseIds: TransactionId[];
  /** Shows the expense without letting it be changed. */
  disabled?: boolean;
  /** Told of an action taken there once it is saved. */
  postAction: (done: { expenses: TransactionRecord[]; action: SwipeAction }) => void;
  afterListActionChange: null;
  fromPossibleCards: false;
};
