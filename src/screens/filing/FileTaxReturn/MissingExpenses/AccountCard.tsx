/*
 * Draws one account as a card: a warning icon, the bank with the account's mask, and a sentence on
 * the missing months that is worded by their number.
 */
import { StyleSheet, View } from 'react-native';
import type { MissingExpensesAccount } from '@/contract/records/missingExpenses';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * October and November give "October - November are missing", May alone gives "Only May is
 * missing". The fallback keeps the word "undefined" out of the text if the list is empty.
 */
const missing = (months: readonly string[]) =>
  months.length > 1 ? `${months.join(' - ')} are missing` : `Only ${months[0] ?? ''} is missing`;

/** An account with the months of which the bank delivered nothing. */
export const AccountCard = ({ account }: { account: MissingExpensesAccount }) => (
  <View style={styles.card}>
    <Icon type={Icon.TYPE.WARNING_FILLED} color={themeColor.dashboardOrange} />
    <View style={styles.texts}>
      <Text fontWeight="SemiBold">{`${account.bank_name} - ** ${account.mask}`}</Text>
      <Text type="S" color={themeColor.silver}>
        {missing(account.missing_months)}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 2 },
});
