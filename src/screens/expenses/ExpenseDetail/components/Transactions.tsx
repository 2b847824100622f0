/*
 * Hands the expenses of the detail to the shared transaction list, where several rows can be
 * selected and acted on with the same four actions as in the detail. What follows an action is
 * left to postActionFromList of the detail hook, which informs the caller and leaves the screen
 * once an action has covered all the expenses.
 */
import { StyleSheet, View } from 'react-native';
import { getExpenseIRSCategoryName } from '@/services/transactions/categories';
import {
  getLeftSubtitle,
  getLeftTitle,
  getRightTitle,
  type RowText,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { DETAIL_ACTIONS } from '../data/actionLooks';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';

/**
 * This fills the right subtitle with the IRS category; the other three row texts use the getters
 * of the shared list.
 */
const getRightSubtitle: RowText = ({ irs_category }) => getExpenseIRSCategoryName(irs_category);
/**
 * Built once, so that the list receives the same object on each render.
 */
const ACTIONS = { actionButtons: DETAIL_ACTIONS };

/** The merchant's expenses one by one. */
export const Transactions = ({ detail }: { detail: ExpenseDetailValue }) => (
  <View style={listStyles.list}>
    <TransactionListWithContext
      items={detail.expenses}
      selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
      selectAllLabel="Select All"
      currentScreen=""
      getLeftTitle={getLeftTitle}
      getRightTitle={getRightTitle}
      getLeftSubtitle={getLeftSubtitle}
      getRightSubtitle={getRightSubtitle}
      actionIcons={ACTIONS}
      showSnackbarOnAction={false}
      showSuggestion={detail.params.showSuggestion}
      disableEditInDetailView={detail.params.disabled}
      postActionFromListView={detail.postActionFromList}
    />
  </View>
);

const listStyles = StyleSheet.create({ list: { flex: 1, marginHorizontal: 16 } });
