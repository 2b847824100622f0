import type { ReactNode, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ExpenseActionType, SwipeAction } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { AppNavigation } from '@/kit/navigation/types';
import type { TransactionSelectMode } from './modes';

export type RowText = (transaction: TransactionRecord) => string;
export type Selection = ReadonlySet<TransactionId>;
type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export type TransactionListRef = {
  scrollToOffset: (place: { offset: number; animated?: boolean }) => void;
};

/** What the bar below the list offers. */
export type ActionIcons = {
  /** One button for the selection in the place of the actions. */
  isSingleBtn?: boolean;
  buttonLabel?: string;
  buttonAction?: (selection: Selection, tools: { navigation: AppNavigation }) => unknown;
  getIsSingleButtonDisable?: (selection: Selection) => boolean;
  /** In the order of the buttons. */
  actionButtons?: readonly SwipeAction[];
};

/** An action that was taken, with the rows as they were before it. */
export type ListAction = {
  txns: TransactionRecord[];
  actionType: SwipeAction;
  /** It was taken on the detail of the expense. */
  isExpenseDetail?: boolean;
};

export type ActionRequest = {
  /** The selection when none are given. */
  expenseIds?: readonly TransactionId[];
  action: SwipeAction;
  actionType: ExpenseActionType;
  /** Asks for the question to the CPA first. */
  showCpaQuestion?: boolean;
};

type CommonProps = {
  /** In the order in which they are shown. */
  items: readonly TransactionRecord[];
  actionIcons: ActionIcons;
  selectMode?: TransactionSelectMode;
  preSelectedIds?: readonly TransactionId[];
  /** Stands above the list, with the number of rows, while nothing is selected. */
  selectAllLabel?: string;
  /** By merchant. */
  isGrouped?: boolean;
  /** What a row adds to the amount of its group. */
  getGroupExpenseAmount?: (transaction: TransactionRecord) => number;
  getLeftTitle?: RowText;
  getRightTitle?: RowText;
  getLeftSubtitle?: RowText;
  getRightSubtitle?: RowText;
  /** Shows how each row is classified. */
  isIconNeeded?: boolean;
  customIcon?: (transaction: TransactionRecord) => ReactNode;
  /** What the custom icon shows, in words. */
  getCustomIconText?: RowText;
  /** Begins with what the A.I. thinks of the first row's merchant. */
  showSuggestion?: boolean;
  /** Opens the first group for a moment, so that people find the buttons behind it. */
  showLeftSwipePreview?: boolean;
  disableRowSwipe?: boolean;
  onScroll?: ScrollHandler;
  onScrollBeginDrag?: ScrollHandler;
  listViewRef?: Ref<TransactionListRef>;
  /** The list lies in an overlay that gives the selection an IRS category. */
  isTaxonomy?: boolean;
  /** The bar asks for the missing detail of the selected deductions. */
  l2PreviousUserFlow?: boolean;
  /** The screen's name in all events of the list. */
  currentScreen?: string;
  /** Tells what was done, and offers to undo it. */
  showSnackbarOnAction?: boolean;
  snackbarBottomMargin?: number;
  /** Told of each action and each undo, also of those taken on an expense's detail. */
  postActionFromListView?: (done: ListAction) => unknown;
  onLongPressAction?: () => void;
  /** Without details, a tap on a row selects it. */
  canGoToDetail?: boolean;
  disableEditInDetailView?: boolean;
};

type ExpenseList = {
  isIncome?: false;
  /** The category is null when the selected expenses went to the CPA instead. */
  postTaxonomyEditCategory?: (category: string | null, ids: TransactionId[]) => void;
};

type DepositList = {
  isIncome: true;
  postTaxonomyEditCategory?: (ids: TransactionId[], category: string) => void;
};

export type TransactionListProps = CommonProps & (ExpenseList | DepositList);
