/*
 * Draws one deposit as a row, with the merchant and day on the left and the amount and category on
 * the right. The press target is not a wrapper around these but an empty `Touchable` laid across
 * part of the row. It comes first, so the texts are painted over it and have to let touches
 * through.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getIncomeIrsDisplayCategory } from '@/services/transactions/categories';
import { getTransactionIcon } from '@/shared/TransactionList';

type Props = { deposit: TransactionRecord; onPress: () => void };

/** Only its right part leads to the detail. */
export const TransactionItem = ({ deposit, onPress }: Props) => (
  <View style={itemStyles.row}>
    <Touchable
      accessibilityLabel={`Details of ${deposit.merchant_name}`}
      onPress={onPress}
      style={itemStyles.button}
    />
    {getTransactionIcon(deposit, itemStyles.status)}
    <View style={itemStyles.left}>
      <Text type="BASE" fontWeight="SemiBold" numberOfLines={1}>
        {deposit.merchant_name}
      </Text>
      <Text type="S" color={themeColor.silver}>
        {dateToFromNowDaily(deposit.txn_date)}
      </Text>
    </View>
    <View style={itemStyles.right}>
      <Text type="BASE" fontWeight="SemiBold">
        {CurrencyNumberFormatNoDec(deposit.current_amount)}
      </Text>
      <Text type="S" color={themeColor.silver} numberOfLines={1}>
        {getIncomeIrsDisplayCategory(deposit.irs_category)}
      </Text>
    </View>
    <View style={itemStyles.untouchable}>
      <Icon type={Icon.TYPE.INFORMATION} size={Icon.SIZES.S} color={themeColor.silver} />
    </View>
  </View>
);

/**
 * The button is 60% wide from the right edge: in a row of 400 it covers the last 240, and a press
 * in the first 160 misses it. `left`, `right` and `untouchable` lie above it and need
 * `pointerEvents: 'none'`, or they would swallow its presses. The limit of 40% on `right` leaves
 * room for the merchant beside a long category.
 */
const itemStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.black80,
  },
  button: { position: 'absolute', top: 0, bottom: 0, right: 0, width: '60%' },
  status: { width: 30, height: 30, marginBottom: 0 },
  left: { flex: 1, pointerEvents: 'none' },
  right: { maxWidth: '40%', alignItems: 'flex-end', pointerEvents: 'none' },
  untouchable: { pointerEvents: 'none' },
});
