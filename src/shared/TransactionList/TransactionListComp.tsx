import { StyleSheet, View } from 'react-native';
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { MARGIN_SIDE } from '@/kit/VelmorScreen/margin';
import { CPAQuestion } from '../CPAQuestion';
import { BottomBar } from './BottomBar';
import { TransactionListContext, useTransactionListContext } from './context';
import { GroupListView } from './GroupListView';
import { TRANSACTION_SELECT_MODES } from './modes';
import { SelectAllHeader } from './SelectAllHeader';
import { SingleTransactionList } from './SingleTransactionList';
import type { TransactionListProps } from './types';
import { useTransactionList } from './useTransactionList';

export const TransactionListComp = () => {
  const list = useTransactionListContext();
  const { expenses, selectMode, cpaQuestionDetails, handleAction } = list;
  if (expenses.length === 0) return null;
  return (
    <View style={listStyles.list}>
      {selectMode === TRANSACTION_SELECT_MODES.MULTIPLE ? <SelectAllHeader /> : null}
      <View style={listStyles.rows}>
        {list.isGrouped ? <GroupListView /> : <SingleTransactionList />}
      </View>
      <BottomBar />
      {cpaQuestionDetails.open ? (
        <CPAQuestion
          close={list.closeCPAQuestion}
          expenseIds={cpaQuestionDetails.ids}
          continueCPAAction={() =>
            handleAction({
              expenseIds: cpaQuestionDetails.ids,
              action: SWIPE_ACTIONS.cpa,
              showCpaQuestion: false,
              actionType: EXPENSE_ACTION_TYPES.button,
            })
          }
        />
      ) : null}
    </View>
  );
};

/**
 * The list without the questions about IRS categories. The overlays that ask them show lists of
 * their own: they import it from here, not from the folder's index, which needs them in turn.
 */
export const TransactionListCompWithContext = (props: TransactionListProps) => (
  <TransactionListContext.Provider value={useTransactionList(props)}>
    <TransactionListComp />
  </TransactionListContext.Provider>
);

const listStyles = StyleSheet.create({
  // Content has a margin at both sides everywhere; rows and bars reach over it to the edges.
  list: { flex: 1, marginHorizontal: -MARGIN_SIDE },
  rows: { flex: 1 },
});
