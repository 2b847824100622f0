import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { QtcManualEntryCategory } from '@/constants/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CategoryAmountRow } from './CategoryAmountRow';
import { type CategoryAmounts, getManualCategoryTotal } from './manualTotal';

type Props = {
  data: CategoryAmounts;
  onChangeCategoryAmount: (category: QtcManualEntryCategory, amount: string) => void;
  /** Disabled it is dim, but still takes amounts. */
  enabled?: boolean;
};

export const EnterCategoryAmountTable = (props: Props) => {
  const { data, onChangeCategoryAmount, enabled = true } = props;
  return (
    <View style={[tableStyles.table, !enabled && tableStyles.dim]}>
      <View style={tableStyles.line}>
        <Text fontSize={12} color={themeColor.silver}>
          CATEGORIES
        </Text>
        <Text fontSize={12} color={themeColor.silver}>
          MAX AMOUNT
        </Text>
      </View>
      {Object.entries(data).map(([category, amount], index) => (
        <CategoryAmountRow
          key={category}
          category={category as QtcManualEntryCategory}
          amount={amount}
          isShaded={index % 2 === 1}
          onChange={onChangeCategoryAmount}
        />
      ))}
      <View style={[tableStyles.line, tableStyles.footer]}>
        <Text>Total Deductions</Text>
        <Text fontWeight="SemiBold">
          {CurrencyNumberFormatWithOrWithoutDec(getManualCategoryTotal(data))}
        </Text>
      </View>
    </View>
  );
};

const tableStyles = StyleSheet.create({
  table: { overflow: 'hidden', borderWidth: 1, borderRadius: 8, borderColor: themeColor.black70 },
  dim: { opacity: 0.2 },
  line: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  footer: { borderTopWidth: 1, borderColor: themeColor.black70 },
});
