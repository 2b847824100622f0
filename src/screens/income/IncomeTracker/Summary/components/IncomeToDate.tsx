/*
 * Shows a bottom sheet that repeats the gross income figure and adds two notes on how it differs
 * from what ends up on a tax return. It keeps no state: the caller owns the open flag and the
 * total, and the sheet reports through the change callback when it wants to open or close. The
 * amount is formatted without decimals, so it reads the same as on a card that uses the same
 * formatter.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

const NOT_DECLARED =
  'This represents only the deposits you’ve classified and not the actual amount you declare on your tax return.';
const FINAL = 'Your final income will be calculated based on the 1099’s and W2’s you submit.';

/**
 * `onChange` receives the wanted open state, so a boolean state setter can be passed as it is.
 */
type Props = { isVisible: boolean; onChange: (isOpen: boolean) => void; totalIncome: number };

/** What the income to date stands for. */
export const IncomeToDate = ({ isVisible, onChange, totalIncome }: Props) => (
  <DynamicBottomSheet
    isVisible={isVisible}
    title="Additional information"
    portalName="incomeToDate"
    onChange={onChange}
  >
    <View style={styles.content}>
      <Text fontSize={themefonts.font20} fontWeight="SemiBold" center>
        Gross income to date
      </Text>
      <Text
        type="H6"
        fontWeight="SemiBold"
        center
        color={themeColor.incomeViolet}
        style={styles.amount}
      >
        {CurrencyNumberFormatNoDec(totalIncome)}
      </Text>
      <Text center color={themeColor.silver} style={styles.first}>
        {NOT_DECLARED}
      </Text>
      <Text center color={themeColor.silver} style={styles.second}>
        {FINAL}
      </Text>
    </View>
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  amount: { marginTop: 5 },
  first: { marginTop: 16, lineHeight: 22 },
  second: { marginVertical: 20, lineHeight: 22 },
});
