import type { SwipeAction } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

/** Told of an action on the expense detail, or of a split, once it is saved; the cards at once. */
export type PostDetailAction = (done: {
  expenses: TransactionRecord[];
  action: SwipeAction;
}) => void;

/** What the expense detail is opened with. */
export type ExpenseDetailParams = {
  /** More than one: all of one merchant, with a list of their own. */
  expenseIds?: TransactionId[];
  /** Shows the expense without letting it be changed. */
  disabled?: boolean;
  postAction?: PostDetailAction;
  /** Told that an action is saved, but not of which one. */
  afterListActionChange?: (() => void) | null;
  /** Only what is still undecided is shown. */
  fromPossibleCards?: boolean;
  showTransactionsTab?: boolean;
  /** The list begins with what the A.I. thinks of the merchant. */
  showSuggestion?: boolean;
  /** Told of each action in the list; `complete` when it took the last of them. */
  postActionFromSingleMerchantListView?: (done: {
    txns: TransactionRecord[];
    actionType: SwipeAction;
    complete: boolean;
  }) => void;
  onSingleMerchantListViewComplete?: (ids: TransactionId[]) => void;
  /** Named by some callers, and of no effect. */
  navBarText?: string;
  openListView?: () => void;
};
