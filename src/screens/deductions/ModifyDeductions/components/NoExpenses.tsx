/*
 * Fills the place of an empty expense list and names the button that goes with it. Both parts turn
 * on whether pendingAmount is above 0, so text and button agree.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { noExpensesText } from '@/shared/PersonalDeduction';

type Props = { category: string; pendingAmount: number; isFromMortgages?: boolean };

/**
 * With 0 pending, the second line is left out altogether. The mortgage flag changes only the
 * wording of the first.
 */
export const NoExpenses = ({ category, pendingAmount, isFromMortgages }: Props) => (
  <View style={styles.place}>
    <Text center style={styles.text}>
      {noExpensesText(category, isFromMortgages ? 'mortgages' : undefined)}
    </Text>
    {pendingAmount > 0 ? (
      <Text center color={themeColor.silver} style={styles.text}>
        {`${CurrencyNumberFormatNoDec(pendingAmount)} worth of expenses are yet to be reviewed`}
      </Text>
    ) : null}
  </View>
);

/** What there is to be done about it. */
export const nextStepTitle = (pendingAmount: number) =>
  pendingAmount > 0 ? 'Review pending expense' : 'Connect related statements';

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  text: { lineHeight: 24 },
});
