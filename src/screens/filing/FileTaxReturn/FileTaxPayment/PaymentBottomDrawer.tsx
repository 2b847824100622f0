/*
 * Draws the drawer of the payment screen: the refund account or the choice of a payment method,
 * above one button whose action comes from usePaymentSteps. The chosen method lives here and goes
 * into that hook along with the parent's props. The hook gives back the loading state, the press
 * handlers and whether the sheet with the other options is open, and the sheet is drawn beside the
 * drawer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { CONTENT_HEIGHT } from '@/kit/BottomSheet/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { OpacityView } from '@/kit/OpacityView';
import { BottomDrawer } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { TAX_DUE_PAYMENT_METHOD as METHOD, TAX_PAYMENT_TYPE } from '../data/payments';
import { OtherPaymentOptions } from './OtherPaymentOptions';
import { TaxDueDrawerView } from './TaxDueDrawerView';
import { TaxRefundDrawerView } from './TaxRefundDrawerView';
import { type PaymentSteps, usePaymentSteps } from './usePaymentSteps';

const HEIGHTS = ['20%', CONTENT_HEIGHT];
/**
 * An index into HEIGHTS: the drawer starts at the height of its content, with 20% as its other
 * stop.
 */
const AT_CONTENT = 1;
const SLIDE_MS = 300;

/**
 * The method and the button title are left out because the drawer supplies both itself.
 */
type Props = Omit<PaymentSteps, 'method' | 'buttonTitle'> & { step: number };

/** What is to be said about the page behind it: an account for refunds, a way to pay for dues. */
export const PaymentBottomDrawer = (props: Props) => {
  const { paymentType, hasTwoPages, step, isSaving, goToNextPayment } = props;
  // Direct debit is chosen beforehand, so a due can be continued without touching the options.
  const [method, setMethod] = useState<PaymentSteps['method']>(METHOD.DIRECT_DEBIT);
  const opacity = useSharedValue(1);
  const buttonTitle = hasTwoPages ? 'Next' : 'Continue';
  const steps = usePaymentSteps({
    ...props,
    method,
    buttonTitle,
    // Must stay below the spread of props, as it replaces the parent's function of that name. The
    // hook then calls this one, which hides the content at once, keeps it hidden for 300 ms, fades
    // it in and also turns the page.
    goToNextPayment: () => {
      // The other page's content comes once that page has.
      opacity.value = withSequence(
        withTiming(0, { duration: 0 }),
        withDelay(SLIDE_MS, withTiming(1)),
      );
      goToNextPayment();
    },
  });
  return (
    <>
      <BottomDrawer snapPoints={HEIGHTS} index={AT_CONTENT}>
        <OpacityView opacity={opacity} style={styles.content}>
          {hasTwoPages ? (
            <Text type="S" fontWeight="SemiBold" color={themeColor.silver}>
              {`STEP ${step}`}
            </Text>
          ) : null}
          {paymentType === TAX_PAYMENT_TYPE.REFUND ? (
            <TaxRefundDrawerView isLoading={steps.isLoading} onPress={steps.openRefundAccount} />
          ) : (
            <TaxDueDrawerView method={method} setMethod={setMethod} />
          )}
          <PrimaryButton
            title={buttonTitle}
            disabled={steps.isLoading || isSaving}
            onPress={steps.goOn}
          />
        </OpacityView>
      </BottomDrawer>
      <OtherPaymentOptions
        isOpen={steps.showsOtherOptions}
        onClose={steps.closeOtherOptions}
        onAgree={steps.payOtherwise}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8, paddingBottom: 16, paddingHorizontal: MARGIN_SIDE },
});
