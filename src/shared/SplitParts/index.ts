export { ReviewSplitExpenseItem, ReviewSplitExpenseList } from './ReviewSplitExpenseList';
export { SplitExpenseUndoBottomSheet } from './SplitExpenseUndoBottomSheet';
export { useGetSplitChildDetail } from './useGetSplitChildDetail';
