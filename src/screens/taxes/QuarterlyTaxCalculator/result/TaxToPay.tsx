/*
 * Shows the tax for one payee with its deadline and, if `onPay` is given, the button to pay it,
 * which is the more prominent one for the IRS.
 */
import { StyleSheet, View } from 'react-native';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { TaxDue } from '@/shared/TaxDue';
import { getPaymentTitle, type Payee } from './payment';
import { getDeadline } from './quarter';

type Props = { payee: Payee; result: QtcResult; onPay?: () => void };

/**
 * Both payees get the same deadline, as an estimate has a single `quarter_info`.
 */
export const TaxToPay = ({ payee, result, onPay }: Props) => {
  const PayButton = payee === 'federal' ? PrimaryButton : SecondaryButton;
  return (
    <View style={taxStyles.tax}>
      <TaxDue payee={payee} taxes={result} deadline={getDeadline(result.quarter_info)} />
      {onPay ? <PayButton title={getPaymentTitle(payee)} onPress={onPay} /> : null}
    </View>
  );
};

const taxStyles = StyleSheet.create({ tax: { gap: 12 } });
