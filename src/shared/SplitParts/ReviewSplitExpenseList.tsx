/*
 * Draws the parts of a split expense as rows with an icon, the merchant, a category and the
 * amount. The list shows rows that can't be pressed; a single item can also lead to the expense's
 * details when its caller passes canGoToDetail with a navigation object. Both forms share the same
 * inner row, so they differ only in the wrapper and the chevron.
 */
import { StyleSheet, View } from 'react-native';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getExpenseIrsDisplayCategory } from '@/services/transactions/categories';

/**
 * The union ties the two props together: canGoToDetail without navigation does not compile, and
 * neither does navigation without it.
 */
type ItemProps = { expense: TransactionRecord } & (
  | { canGoToDetail: true; navigation: Pick<AppNavigation, 'navigate'> }
  | { canGoToDetail?: false; navigation?: undefined }
);

/** One part of a split expense. */
export const ReviewSplitExpenseItem = ({ expense, canGoToDetail, navigation }: ItemProps) => {
  // Only DEDUCTION gets the tick and its IRS category; every other status is shown with a cross as
  // a personal expense.
  const isDeduction = expense.classification_status === CLASSIFICATION_STATUS.DEDUCTION;
  const row = (
    <>
      <Icon
        type={isDeduction ? 'TICK_FILLED' : 'CROSS_FILLED'}
        color={isDeduction ? themeColor.velmorGreen : themeColor.errorRed}
        size="M"
      />
      <View style={partStyles.texts}>
        <Text type="BASE" numberOfLines={1} color={themeColor.offWhite}>
          {expense.merchant_name}
        </Text>
        <Text type="S" color={themeColor.silver}>
          {isDeduction ? getExpenseIrsDisplayCategory(expense.irs_category) : 'Personal expense'}
        </Text>
      </View>
      <Text type="BASE">{CurrencyNumberFormat(expense.current_amount)}</Text>
    </>
  );
  // This return also narrows the union, so navigation is known to be set below.
  if (!canGoToDetail) return <View style={partStyles.row}>{row}</View>;
  return (
    <Touchable
      onPress={() => navigation.navigate('ExpenseDetail', { expenseIds: [expense.id] })}
      style={partStyles.row}
    >
      {row}
      <Icon type="CHEVRON_RIGHT" color={themeColor.white} />
    </Touchable>
  );
};

export const ReviewSplitExpenseList = ({ data }: { data: readonly TransactionRecord[] }) => (
  <View>
    {data.map((expense) => (
      <ReviewSplitExpenseItem key={expense.id} expense={expense} />
    ))}
  </View>
);

const partStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  texts: { flex: 1 },
});
