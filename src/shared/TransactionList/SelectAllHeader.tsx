/*
 * Shows one checkbox for the whole list, with a text that changes from an offer to a count once
 * something is selected, and the selected amount beside it. Everything comes from the list
 * context, and a press goes back to it, so the header decides nothing about the selection itself.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useTransactionListContext } from './context';

/** Selects or clears all rows, and says how much is selected. */
export const SelectAllHeader = () => {
  const list = useTransactionListContext();
  const { expenses, selectedTransactionsIds, selectAllLabel = '', totalSelectedAmount } = list;
  const total = expenses.length;
  const selected = selectedTransactionsIds.size;
  // Without the test for total an empty list would count as fully selected, 0 of 0. Only the
  // counts are compared, which relies on the selected ids being among the listed expenses.
  const isAll = total > 0 && selected === total;
  // With 3 of 4 rows selected this reads "3/4 selected"; with none, the label and "(4)".
  const text = selected > 0 ? `${selected}/${total} selected` : `${selectAllLabel} (${total})`;
  return (
    <View style={headerStyles.header}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isAll || (selected > 0 ? 'mixed' : false)}
        accessibilityLabel={text}
        onPress={list.handleSelectAllClick}
        style={headerStyles.toggle}
      >
        <Icon
          type={isAll ? 'CHECK_BOX_CHECKED' : selected > 0 ? 'CHECK_BOX_INTERMEDIATE' : 'CHECK_BOX'}
          color={selected > 0 ? themeColor.velmorGreen : themeColor.silver}
          size="M"
        />
        <Text type="BASE">{text}</Text>
      </Touchable>
      {totalSelectedAmount > 0 ? (
        <Text type="BASE" fontWeight="SemiBold">
          {CurrencyNumberFormatNoDec(totalSelectedAmount)}
        </Text>
      ) : null}
    </View>
  );
};

const headerStyles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
});
