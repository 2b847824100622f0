import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUCKET, type Bucket, CARD_SCREENS, SWIPE_ACTIONS } from '@/constants/classification';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { getExpenseIRSCategoryName } from '@/services/transactions/categories';
import {
  getLeftSubtitle,
  getLeftTitle,
  getRightTitle,
  type RowText,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { useCardScreenContext } from './context';

const { accept, reject, cpa, later } = SWIPE_ACTIONS;

const getRightSubtitle: RowText = ({ irs_category }) => getExpenseIRSCategoryName(irs_category);

/** What was put off already cannot be put off again. */
const actionsOf = (bucket: Bucket) => ({
  actionButtons: bucket === BUCKET.LATER ? [accept, reject, cpa] : [accept, reject, cpa, later],
});

/** Every expense left in the category, by merchant, to decide many at once. */
export const ListView = () => {
  const { pile, actions } = useCardScreenContext();
  const { groupedPossibleExpenses, bucket } = pile;
  const left = useMemo(() => groupedPossibleExpenses.flat(), [groupedPossibleExpenses]);
  // What is decided on the detail of an expense leaves the list when the user is back to see it.
  const isFocused = useIsFocused();
  const shown = useRef(left);
  if (isFocused) shown.current = left;
  return (
    <View style={viewStyles.view}>
      <TransactionListWithContext
        items={shown.current}
        isGrouped
        selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
        selectAllLabel="Select All"
        currentScreen={CARD_SCREENS.MultipleMerchantListView}
        getLeftTitle={getLeftTitle}
        getLeftSubtitle={getLeftSubtitle}
        getRightTitle={getRightTitle}
        getRightSubtitle={getRightSubtitle}
        actionIcons={actionsOf(bucket)}
        isIconNeeded={false}
        showSnackbarOnAction={false}
        showSuggestion
        postActionFromListView={actions.postMultipleMerchant}
      />
    </View>
  );
};

const viewStyles = StyleSheet.create({
  view: { flex: 1, marginHorizontal: MARGIN_SIDE },
});
