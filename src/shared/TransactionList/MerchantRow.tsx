/*
 * Works out what a merchant's row shows and does from the transactions in the list context, and
 * leaves the drawing to GroupedTransactionItem. The group is looked up by name at each drawing,
 * and its ids, total and selection are derived from it, so nothing is stored here that could
 * disagree with the list. Whether the row is open belongs to the parent, which is told through
 * onToggle.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EXPENSE_ACTION_TYPES, type SwipeAction } from '@/constants/classification';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import { useStable } from '@/kit/hooks/useStable';
import { themeColor } from '@/kit/theme';
import { useTransactionListContext } from './context';
import { GroupedTransactionItem } from './GroupedTransactionItem';
import { groupByMerchant } from './groups';
import { getGroupOpening, getSwipeActions, SWIPE_BUTTON_WIDTH } from './swipeActions';

type Props = {
  name: string;
  isOpen: boolean;
  isFirst: boolean;
  onToggle: (name: string) => void;
};

/**
 * One array for all rows without actions, so that the prop stays the same from one drawing to the
 * next.
 */
const NO_ACTIONS: SwipeAction[] = [];

/**
 * Gives "1 expense" or "3 deposits"; the plural starts at 2.
 */
const countOf = (count: number, isIncome: boolean) =>
  `${count} ${isIncome ? 'deposit' : 'expense'}${count > 1 ? 's' : ''}`;

/** The merchant's row: what is done here is done to all of its transactions in the list. */
export const MerchantRow = memo(function MerchantRow({ name, isOpen, isFirst, onToggle }: Props) {
  const list = useTransactionListContext();
  const { isIncome, selectedTransactionsIds, getGroupExpenseAmount } = list;
  const group = groupByMerchant(list.expenses).get(name);
  // The first transaction's status decides which swipe actions the whole group gets.
  const status = group?.rows[0].classification_status;
  const swipeActions = useMemo(
    () =>
      status && !list.disableRowSwipe
        ? getSwipeActions({ classification_status: status }, isIncome)
        : NO_ACTIONS,
    [status, isIncome, list.disableRowSwipe],
  );
  const operations = useStable({
    // Hands over all ids of the group in one call; a group that has gone gives an empty list.
    onPressLeftContainer: () => list.handleSelectTransaction(group?.ids ?? []),
    onPressRightContainer: () => onToggle(name),
    onSwipeAction: (action: SwipeAction) => {
      void list.handleAction({
        expenseIds: group?.ids,
        action,
        actionType: EXPENSE_ACTION_TYPES.swipe,
      });
    },
  });

  // Stands below the hooks, which must run in the same order at each drawing, even when the
  // merchant has no transactions left.
  if (!group) return null;
  const { ids, rows } = group;
  // Counts the group's own ids, not the whole selection. With 2 of 3 selected, isChecked is true
  // and allChecked false, which shows the intermediate box.
  const selected = ids.filter((id) => selectedTransactionsIds.has(id)).length;
  const total = rows.reduce((sum, row) => sum + getGroupExpenseAmount(row), 0);
  return (
    <View>
      {isFirst ? null : <View style={merchantStyles.gap} />}
      <GroupedTransactionItem
        {...operations}
        selectMode={list.selectMode}
        isChecked={selected > 0}
        allChecked={selected === ids.length}
        isOpen={isOpen}
        leftTitle={name}
        leftSubtitle={countOf(ids.length, isIncome)}
        rightTitle={CurrencyNumberFormatWithOrWithoutDec(total)}
        swipeActions={swipeActions}
        onLongPress={list.onLongPress}
        containerStyle={list.isTaxonomy && merchantStyles.inTaxonomy}
        opening={getGroupOpening(swipeActions, isIncome)}
        hint={isFirst && list.showLeftSwipePreview ? SWIPE_BUTTON_WIDTH : undefined}
        exitOffset={list.translateXAnimate}
        isExiting={group.isExiting}
      />
    </View>
  );
});

const merchantStyles = StyleSheet.create({
  gap: { height: 8, backgroundColor: themeColor.black80 },
  inTaxonomy: { backgroundColor: themeColor.black90 },
});
