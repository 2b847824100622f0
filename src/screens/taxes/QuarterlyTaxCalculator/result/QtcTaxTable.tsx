/*
 * Draws the amounts of one step as a table with a header, a line for each row and a footer if the
 * step has one. The sign and colour of a row follow its `negative_amount` flag, not the amount
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { QtcBreakdownStep } from '@/contract/records/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { tableData: QtcBreakdownStep['table_data'] };

/**
 * A row of 8000 reads "- $8,000" in red with the flag and "+ $8,000" in green without it, so
 * amounts are expected to carry no sign of their own. The index serves as key, which works as long
 * as rows keep no state.
 */
export const QtcTaxTable = ({ tableData: { rows, footer } }: Props) => (
  <View style={tableStyles.table}>
    <View style={[tableStyles.line, tableStyles.header]}>
      <Text type="S" fontWeight="SemiBold" color={themeColor.silver}>
        DETAILS
      </Text>
      <Text type="S" fontWeight="SemiBold" color={themeColor.silver}>
        AMOUNT
      </Text>
    </View>
    {rows.map(({ detail, amount, negative_amount }, index) => (
      <View key={index} style={tableStyles.line}>
        <Text type="S" style={tableStyles.detail}>
          {detail}
        </Text>
        <Text type="S" color={negative_amount ? themeColor.errorRed : themeColor.successGreen}>
          {`${negative_amount ? '-' : '+'} ${CurrencyNumberFormatNoDec(amount)}`}
        </Text>
      </View>
    ))}
    {footer ? (
      <View style={[tableStyles.line, tableStyles.footer]}>
        <Text type="S" fontWeight="SemiBold" style={tableStyles.detail}>
          {footer.detail.toUpperCase()}
        </Text>
        <Text type="S" fontWeight="SemiBold">
          {CurrencyNumberFormatNoDec(footer.amount)}
        </Text>
      </View>
    ) : null}
  </View>
);

/**
 * `overflow` cuts the header and footer colours to the rounded corners, and `flex` on the detail
 * leaves the amount its full width beside a long text.
 */
const tableStyles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: 8, backgroundColor: themeColor.black90 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  header: { backgroundColor: themeColor.black80 },
  footer: { backgroundColor: themeColor.black70 },
  detail: { flex: 1 },
});
