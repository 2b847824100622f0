/*
 * Draws the page behind the drawer for one payment group: a heading with the year, the total of
 * the group and the single amounts below it. The year comes from the filing context, the amounts
 * from the group passed in, and the total is worked out anew on each render.
 */
import { StyleSheet } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, ScreenScroll } from '@/kit/VelmorScreen';
import { colorOfAmount, TaxPaymentDetailsView } from '../components/TaxPaymentDetailsView';
import { TAX_PAYMENT_TYPE, type TaxPaymentGroup } from '../data/payments';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';

/** All refunds, or all dues, and what they come to. */
export const TaxPaymentAmountView = ({ group }: { group: TaxPaymentGroup }) => {
  const { appYear } = useFileTaxReturnContext();
  const { paymentType, amountData } = group;
  // Starts from 0, so a group without amounts shows a total of zero. Amounts of 1200 and 300 come
  // to 1500, and that sum also picks the colour.
  const total = amountData.reduce((sum, { amount }) => sum + amount, 0);
  // Whatever is not a refund is headed as dues.
  const kind = paymentType === TAX_PAYMENT_TYPE.REFUND ? 'REFUNDS' : 'DUES';
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <Text type="S" fontWeight="SemiBold" center color={themeColor.silver}>
        {`YOUR TOTAL ${appYear} TAX ${kind}`}
      </Text>
      <Text
        type="H4"
        fontWeight="SemiBold"
        center
        color={colorOfAmount(total)}
        style={styles.total}
      >
        {CurrencyNumberFormatNoDec(total)}
      </Text>
      <TaxPaymentDetailsView taxData={amountData} />
    </ScreenScroll>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: MARGIN_SIDE },
  total: { marginTop: 4, marginBottom: 24 },
});
