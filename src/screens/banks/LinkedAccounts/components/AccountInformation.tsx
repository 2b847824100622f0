/*
 * Prints the account's type, last update and, if asked to, its balance as lines of a name and a
 * value.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatWithOrWithoutDec, getFormattedDate } from '@/constants/helpers/money';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The value sits in a nested Text so that it alone is capitalised: a subtype of 'checking' reads
 * 'Checking'.
 */
const Line = ({ name, value }: { name: string; value: string }) => (
  <Text type="S" color={themeColor.silver}>
    {name}
    <Text type="S" style={styles.value}>
      {`: ${value}`}
    </Text>
  </Text>
);

type Props = { account: LinkedAccount; showBalance: boolean };

export const AccountInformation = ({ account, showBalance }: Props) => {
  // The time is in seconds and the formatter gets milliseconds: 1,700,000 becomes 1,700,000,000. A
  // missing or zero time leaves the value blank instead of showing a date in 1970. A missing or
  // zero balance gives no line.
  const { subtype, last_updated_at, balance } = account;
  return (
    <View style={styles.block}>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Account information
      </Text>
      <Line name="Account Type" value={subtype} />
      <Line
        name="Last updated"
        value={last_updated_at ? getFormattedDate(last_updated_at * 1000) : ''}
      />
      {showBalance && balance ? (
        <Line name="Balance" value={CurrencyNumberFormatWithOrWithoutDec(balance)} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 8 },
  value: { textTransform: 'capitalize' },
});
