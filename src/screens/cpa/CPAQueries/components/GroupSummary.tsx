/*
 * Sums up a group of expenses in two lines: the merchant, then the total beside either the number
 * of expenses or a day. The caller decides through onPressCount whether the number can be pressed,
 * which also makes the total bolder.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getTotalAmount } from '../data/questions';

type Props = {
  /**
   * Must hold at least one expense, since the first one is read without a check.
   */
  group: readonly TransactionRecord[];
  /** Without it the number of expenses opens nothing. */
  onPressCount?: () => void;
};

/** Merchant, total, and how many expenses or the day of the only one. */
export const GroupSummary = ({ group, onPressCount }: Props) => {
  // The first expense lends its merchant name to the whole group.
  const [first] = group;
  // With three expenses this is shown, pressable only if onPressCount is given; with one, its day
  // takes the place, pressable or not.
  const count = countOf(group.length, 'expense');
  return (
    <View style={styles.texts}>
      <Text type="BASE" fontWeight="SemiBold" numberOfLines={1}>
        {first.merchant_name}
      </Text>
      <View style={styles.amounts}>
        <Text type="BASE" fontWeight={onPressCount ? 'SemiBold' : 'Regular'}>
          {CurrencyNumberFormat(getTotalAmount(group))}
        </Text>
        {group.length > 1 && onPressCount ? (
          <Touchable onPress={onPressCount} hitSlop={8} style={styles.count}>
            <Text type="S">{count}</Text>
          </Touchable>
        ) : (
          <Text type="S" color={themeColor.silver}>
            {group.length > 1 ? count : dateToFromNowDaily(first.txn_date)}
          </Text>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { gap: 4 },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: themeColor.white },
});
