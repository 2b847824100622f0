/*
 * Confirms that the return was signed and shows the payments that follow from it. Nothing of the
 * result is rendered until the signature check says so; up to then a loading overlay covers the
 * screen. The signs of the payment amounts decide the heading, the button title and the parameter
 * that goes to the flow with the press.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import { TaxPaymentDetailsView } from '../components/TaxPaymentDetailsView';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { useSignatureCheck } from './useSignatureCheck';

/**
 * The first two arguments are numbers of payments, the third is a sum of money. Amounts of 500 and
 * -200 give 1, 1 and 300, hence 'TAX DUES & REFUNDS'. Amounts of 500 and -500 add up to 0, which
 * is caught first and gives 'TAXES'.
 */
const getTaxPaymentTypeCopy = (refunds: number, dues: number, total: number): string => {
  if (total === 0) return 'TAXES';
  if (refunds > 0 && dues > 0) return 'TAX DUES & REFUNDS';
  return refunds > 0 ? 'TAX REFUNDS' : 'TAX DUES';
};

/** The return is signed; the way leads on to what is to be paid or comes back. */
export const FileTaxEsignSuccess = ({ navigation }: StepProps<'FileTaxEsignSuccess'>) => {
  const { appYear, taxPaymentData, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxEsignSuccess');
  // The check gets the navigation because it can also leave this screen when no signature is
  // found.
  const isConfirmed = useSignatureCheck(navigation);
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  // The back handler and the back button in the header share one function, so the flow gets the
  // same event from both.
  useBackHandler(goBack);

  const amounts = taxPaymentData.map(({ amount }) => amount);
  // A negative amount is a due. This counts them; their size only enters the sum below.
  const dues = amounts.filter((amount) => amount < 0).length;
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  const kind = getTaxPaymentTypeCopy(amounts.length - dues, dues, total);
  // A refund and a due of the same size are still two payments.
  const hasPayments = amounts.some((amount) => amount !== 0);
  // Title and event parameter come from the same flag, so what the button promises and what the
  // flow is told cannot differ.
  const buttonTitle = hasPayments ? 'Choose payment method to e-file' : 'Got it';

  const handlePrimaryClick = () => {
    logClickEvent({
      short_desc: 'explore_payment_option',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: buttonTitle,
    });
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK, { hasPayments });
  };
  return (
    <VelmorScreen
      screen="FileTaxEsignSuccess"
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle="Review & e-sign"
      scrollableChildren
      overlayProps={{ isVisible: !isConfirmed, overlayType: OVERLAY_TYPE.LOADING }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={buttonTitle}
      primaryButtonOnPress={handlePrimaryClick}
    >
      {isConfirmed ? (
        <View style={styles.content}>
          <Animation source={animationIndex.TickMark} loop={false} style={styles.tick} />
          <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header" level={2}>
            Review & e-sign complete
          </Text>
          {taxPaymentData.length > 0 ? (
            <View style={styles.payments}>
              <Text fontSize={12} color={themeColor.silver}>
                {`YOUR TOTAL ${appYear} ${kind}`}
              </Text>
              <TaxPaymentDetailsView taxData={taxPaymentData} />
            </View>
          ) : null}
        </View>
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingVertical: 24 },
  tick: { width: 120, height: 120 },
  payments: { alignSelf: 'stretch', gap: 12 },
});
