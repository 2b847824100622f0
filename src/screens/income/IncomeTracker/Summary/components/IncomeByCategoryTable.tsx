/*
 * Draws a heading and one striped row for each pair of category and amount, in the order in which
 * they come. Sorting and adding up are left to the caller, so the card and the sheet for Other can
 * share it.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { AmountByCategory } from '../data/categories';

type Props = { totalAmountByCategory: AmountByCategory };

/**
 * The names serve as React keys, so no name may come twice.
 */
export const IncomeByCategoryTable = ({ totalAmountByCategory }: Props) => (
  <View style={styles.table}>
    <View style={styles.row}>
      <Text type="S" fontWeight="SemiBold" style={styles.name}>
        Income category
      </Text>
      <Text type="S" fontWeight="SemiBold">
        Amount
      </Text>
    </View>
    {[...totalAmountByCategory].map(([name, amount], index) => (
      <View key={name} style={[styles.row, index % 2 === 0 ? styles.even : styles.odd]}>
        <Text type="S" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text type="S">{CurrencyNumberFormatNoDec(amount)}</Text>
      </View>
    ))}
  </View>
);

/**
 * The two digits after the colour are its opacity in hex: 33 is 20 percent and 1A about 10. This
 * needs a theme colour written with six hex digits.
 */
const styles = StyleSheet.create({
  table: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 12, paddingHorizontal: 16 },
  name: { flex: 1 },
  even: { backgroundColor: `${themeColor.incomeViolet}33` },
  odd: { backgroundColor: `${themeColor.incomeViolet}1A` },
});
