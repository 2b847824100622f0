/*
 * Lists the expenses of the pile as one flat list with checkboxes and applies one decision to all
 * the marked ones. The marks live here as a set of ids, while the expenses come from the shared
 * card screen context. A button of the bottom bar hands the marked expenses to classifyFromList,
 * together with whether they are the whole list.
 */
import { FlashList } from '@shopify/flash-list';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { CheckBoxWithTitle } from '@/common/CheckBox';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { BUCKET, SWIPE_ACTIONS } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { CardAction } from '../../data/cardActions';
import { useCardScreenContext } from './context';

const ACTIONS: { action: CardAction; title: string; color: string }[] = [
  { action: SWIPE_ACTIONS.reject, title: 'Reject', color: themeColor.velmorOrange },
  { action: SWIPE_ACTIONS.later, title: 'Later', color: themeColor.white },
  { action: SWIPE_ACTIONS.cpa, title: 'Ask CPA', color: themeColor.velmorYellow },
  { action: SWIPE_ACTIONS.accept, title: 'Accept', color: themeColor.velmorGreen },
];

type RowProps = {
  expense: TransactionRecord;
  isSelected: boolean;
  onToggle: (id: TransactionId) => void;
};

/**
 * Memoised, and given a stable onToggle and a plain boolean, so that a tap redraws the row whose
 * mark changed and can pass over the others in a long list.
 */
const Row = memo(function Row({ expense, isSelected, onToggle }: RowProps) {
  const amount = CurrencyNumberFormat(expense.current_amount);
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={`${expense.merchant_name}, ${amount}`}
      activeOpacity={0.7}
      onPress={() => onToggle(expense.id)}
      style={listStyles.row}
    >
      <Icon
        type={isSelected ? 'CHECK_BOX_CHECKED' : 'CHECK_BOX'}
        color={isSelected ? themeColor.velmorGreen : themeColor.grey}
      />
      <View style={listStyles.texts}>
        <Text numberOfLines={1}>{expense.merchant_name}</Text>
        <Text type="S" color={themeColor.silver}>
          {dateToFromNowDaily(expense.txn_date)}
        </Text>
      </View>
      <Text>{amount}</Text>
    </Touchable>
  );
});

/** Every expense left in the category, to decide many at once. */
export const ListView = () => {
  const { pile, actions } = useCardScreenContext();
  const { groupedPossibleExpenses, bucket } = pile;
  // The groups matter to the cards, not here: groups of 3, 1 and 2 expenses become six rows in the
  // same order.
  const items = groupedPossibleExpenses.flat();
  const [marked, setMarked] = useState<ReadonlySet<TransactionId>>(new Set());
  // Counted from the items and not from the set, because the set keeps the ids of expenses that
  // have left the list. After 3 of 5 marked expenses are classified, 2 items remain and none is
  // selected, so the bar disappears.
  const selected = items.filter(({ id }) => marked.has(id));
  const isAll = selected.length === items.length;

  const toggle = useCallback(
    (id: TransactionId) =>
      setMarked((before) => {
        // The set is copied because React compares state by identity and would skip a change made
        // in place. delete returns false for an id that was not there, and then the id is added.
        const after = new Set(before);
        if (!after.delete(id)) after.add(id);
        return after;
      }),
    [],
  );
  // With 2 of 5 marked it reads "2/5 selected", with none "Select All (5)".
  const label = selected.length
    ? `${selected.length}/${items.length} selected`
    : `Select All (${items.length})`;
  // Expenses already in the later or CPA pile would gain nothing from being sent there again, so
  // that pile's own button is left out.
  const isClosed = (action: CardAction) =>
    (bucket === BUCKET.LATER && action === SWIPE_ACTIONS.later) ||
    (bucket === BUCKET.CPA && action === SWIPE_ACTIONS.cpa);

  return (
    <View style={listStyles.view}>
      <CheckBoxWithTitle
        title={label}
        checked={isAll}
        isBordered={false}
        onPress={() => setMarked(new Set(isAll ? [] : items.map(({ id }) => id)))}
      />
      <FlashList
        data={items}
        extraData={marked}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Row expense={item} isSelected={marked.has(item.id)} onToggle={toggle} />
        )}
      />
      {selected.length > 0 ? (
        <View style={listStyles.bar}>
          {ACTIONS.filter(({ action }) => !isClosed(action)).map(({ action, title, color }) => (
            <Touchable
              key={action}
              onPress={() => actions.classifyFromList(selected, action, isAll)}
              style={listStyles.action}
            >
              <Text fontWeight="SemiBold" color={color}>
                {title}
              </Text>
            </Touchable>
          ))}
        </View>
      ) : null}
    </View>
  );
};

/**
 * The bar's negative margin cancels the padding of the view, so its background reaches both edges;
 * its own padding of 16 puts the buttons back in line with the rows.
 */
const listStyles = StyleSheet.create({
  view: { flex: 1, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: -16,
    paddingHorizontal: 16,
    backgroundColor: themeColor.black90,
  },
  action: { minHeight: 56, paddingHorizontal: 8, justifyContent: 'center' },
});
