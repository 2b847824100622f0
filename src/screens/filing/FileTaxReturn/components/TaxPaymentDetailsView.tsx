/*
 * Draws one bordered card with a row for each amount, coloured by its sign: -1 is red, while 0 and
 * more are green. Titles serve as the row keys, so they must be unique within `taxData`.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { TaxPaymentRow } from '../data/statusData';

/** What comes back, or is due with a minus. */
export const colorOfAmount = (amount: number) =>
  amount < 0 ? themeColor.errorRed : themeColor.successGreen;

/** Each amount of a return, federal and by state. */
export const TaxPaymentDetailsView = ({ taxData }: { taxData: readonly TaxPaymentRow[] }) => (
  <View style={styles.card}>
    {taxData.map(({ taxTitle, amount }) => (
      <View key={taxTitle} style={styles.row}>
        <Text style={styles.title}>{taxTitle}</Text>
        <Text fontWeight="SemiBold" color={colorOfAmount(amount)}>
          {CurrencyNumberFormatNoDec(amount)}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The title takes the width that is left over, which keeps the amounts at the right edge however
 * long a title is.
 */
const styles = StyleSheet.create({
  card: {
    gap: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black60,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
});
