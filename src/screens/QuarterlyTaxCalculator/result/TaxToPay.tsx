/*
 * Shows one tax payment, federal or state, taken from a calculation result: picture, heading,
 * amount and deadline. The payee decides which fields are read and how the button looks.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { wholeDollars } from '@/constants/helpers/money';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { CachedImage } from '@/platform/images/CachedImage';
import { getPaymentTitle, type Payee } from './payment';
import { getDeadline } from './quarter';

/**
 * Without onPay the block is for reading, and no button is drawn.
 */
type Props = { payee: Payee; result: QtcResult; onPay?: () => void };

export const TaxToPay = ({ payee, result, onPay }: Props) => {
  const isFederal = payee === 'federal';
  const picture = isFederal ? result.usa_illustration : result.state_illustration;
  // The federal payment gets the more prominent button, so it stands out when both payees are
  // shown together.
  const PayButton = isFederal ? PrimaryButton : SecondaryButton;
  // The payee is also part of a field name: 'federal' reads federal_quarterly_tax. A further payee
  // would need a matching field, and the comparisons above would treat it as a state.
  return (
    <View style={taxStyles.tax}>
      <View style={taxStyles.row}>
        <View style={taxStyles.picture}>
          {picture ? <CachedImage address={picture} style={taxStyles.image} /> : null}
        </View>
        <View style={taxStyles.texts}>
          <Text type="XS" color={themeColor.silver}>
            {isFederal ? 'FEDERAL TAXES' : `STATE (${result.state_abbreviation ?? ''}) TAXES`}
          </Text>
          <Text type="H6" fontWeight="SemiBold">
            {wholeDollars(result[`${payee}_quarterly_tax`])}
            <Text>{' to pay'}</Text>
          </Text>
          <Text type="S" color={themeColor.silver}>
            {`Deadline: ${getDeadline(result.quarter_info)}`}
          </Text>
        </View>
      </View>
      {onPay ? <PayButton title={getPaymentTitle(payee)} onPress={onPay} /> : null}
    </View>
  );
};

/**
 * The picture's place keeps its size of 100 even without an image, so the texts begin at the same
 * distance in either case.
 */
const taxStyles = StyleSheet.create({
  tax: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 100, minHeight: 100, alignItems: 'center', justifyContent: 'center' },
  image: { width: 88, height: 88 },
  texts: { flex: 1, gap: 4 },
});
