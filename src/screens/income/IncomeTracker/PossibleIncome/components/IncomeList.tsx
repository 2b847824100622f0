import { StyleSheet, View } from 'react-native';
import { BUCKET, SWIPE_ACTIONS } from '@/constants/classification';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { ROOM_FOR_SNACKBAR } from '@/shared/ListViewHeaderSnackbar';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/shared/TransactionList';
import { usePossibleIncomeCardsContext } from '../context';
import { INCOME_ACTIONS } from '../data/incomeActions';

const { acceptIncome, rejectIncome } = SWIPE_ACTIONS;

const NORMAL_ACTIONS = { actionButtons: INCOME_ACTIONS };
/** What was put off already cannot be put off again. */
const LATER_ACTIONS = { actionButtons: [acceptIncome, rejectIncome] };

/** Every deposit of the pile, by merchant, to decide many at once. */
export const IncomeList = () => {
  const { sortedPossibleDeposits, bucket, postActionFromListView } =
    usePossibleIncomeCardsContext();
  return (
    <View style={listStyles.view}>
      <TransactionListWithContext
        items={sortedPossibleDeposits}
        isGrouped
        isIncome
        selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
        selectAllLabel="Select All"
        currentScreen="PossibleIncomeCards"
        actionIcons={bucket === BUCKET.LATER ? LATER_ACTIONS : NORMAL_ACTIONS}
        isIconNeeded={false}
        disableRowSwipe
        postActionFromListView={postActionFromListView}
        showSnackbarOnAction={false}
      />
    </View>
  );
};

const listStyles = StyleSheet.create({
  view: {
    flex: 1,
    alignSelf: 'stretch',
    marginHorizontal: MARGIN_SIDE,
    // The list's first line has some room of its own above it.
    marginTop: ROOM_FOR_SNACKBAR - 16,
  },
});
