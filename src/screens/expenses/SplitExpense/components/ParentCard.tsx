/*
 * Sums up the parent expense in a centred card: merchant, date, account and full amount. It holds
 * no state and works out everything from the record it is given.
 */
import { StyleSheet, View } from 'react-native';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { DATE_FORMATS } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** The expense that was split. */
export const ParentCard = ({ expense }: { expense: TransactionRecord }) => {
  const { merchant_name, txn_date, account, current_amount } = expense;
  // The stored date is a string, so it is parsed first and then written in the display format.
  const date = getFormattedDateTimeValue(
    getDateFromYYYYMMDD(txn_date),
    DATE_FORMATS.DISPLAY_FORMAT,
  );
  // The dot only separates the date from the account, so both go together when the account is
  // missing or empty.
  return (
    <View style={cardStyles.card}>
      <Text center type="L" fontWeight="SemiBold">
        {merchant_name}
      </Text>
      <View style={cardStyles.origin}>
        <Text type="S" color={themeColor.silver}>
          {date}
        </Text>
        {account ? (
          <>
            <View style={cardStyles.dot} />
            <Text type="S" color={themeColor.silver} numberOfLines={1} style={cardStyles.account}>
              {account}
            </Text>
          </>
        ) : null}
      </View>
      <View style={cardStyles.tag}>
        <Text type="XS" color={themeColor.velmorGreen}>
          TOTAL AMOUNT
        </Text>
      </View>
      <Text type="H5" fontWeight="SemiBold">
        {CurrencyNumberFormat(current_amount)}
      </Text>
    </View>
  );
};

/**
 * The account may shrink and is held to one line, so a long name is cut short and the date beside
 * it keeps its room. The dot is a square of 4 with a radius of 2, which makes it round.
 */
const cardStyles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    marginVertical: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.velmorGreen,
    backgroundColor: themeColor.black90,
    boxShadow: '0px 0px 12px rgba(74, 255, 224, 0.18)',
  },
  origin: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: themeColor.silver },
  account: { flexShrink: 1 },
  tag: {
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: themeColor.velmorGreen20,
  },
});
