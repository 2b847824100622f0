export { TransactionListContext, useTransactionListContext } from './context';
export type { ExpenseDetailParams } from './expenseDetailParams';
export { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
export { getLeftSubtitle, getLeftTitle, getRightSubtitle, getRightTitle } from './rowTexts';
export { TransactionListWithContext } from './TransactionListWithContext';
export { getHelpIcon, getTransactionIcon, getTransactionKind } from './transactionIcon';
export type {
  ActionIcons,
  ListAction,
  RowText,
  Selection,
  TransactionListProps,
  TransactionListRef,
} from './types';
