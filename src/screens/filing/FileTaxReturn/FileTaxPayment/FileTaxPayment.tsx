/*
 * Walks through the payment groups of a return one page at a time, with a single drawer that
 * serves whichever page is shown. The screen owns the page index and the saving flag. The drawer
 * moves the index on, raises the flag while a save runs and reports the end, upon which the filing
 * flow gets its primary click. With the payment settled or no group at the index, nothing is drawn
 * and the user goes to the progress screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/kit/Pager';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { navigateToTaxProgressScreen } from '../data/navigateToTaxProgressScreen';
import {
  getPaymentGroups,
  isPaymentSettled,
  TAX_PAYMENT_TYPE,
  type TaxPaymentGroup,
} from '../data/payments';
import { SCREEN_EVENT, TAX_PAYMENT_NAV_TEXT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { PaymentBottomDrawer } from './PaymentBottomDrawer';
import { TaxPaymentAmountView } from './TaxPaymentAmountView';

/**
 * Each tax title becomes a key of the event: Federal 120 and State 30 are logged as { Federal:
 * 120, State: 30 }.
 */
const logPage = ({ paymentType, amountData }: TaxPaymentGroup) =>
  logInfoEvent({
    short_desc:
      paymentType === TAX_PAYMENT_TYPE.REFUND ? 'tax_payments_refund' : 'tax_payments_due',
    extraParams: Object.fromEntries(amountData.map(({ taxTitle, amount }) => [taxTitle, amount])),
  });

/** Asks where refunds go to, then how the dues are paid. */
export const FileTaxPayment = ({ navigation }: StepProps<'FileTaxPayment'>) => {
  const { taxPaymentData, pendingStatusData, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxPayment');
  const [index, setIndex] = useState(0);
  const [isSaving, setIsSaving] = useState(false);
  const groups = getPaymentGroups(taxPaymentData);
  // A settled payment hides the groups altogether. Otherwise an index without a group gives
  // undefined too, which is also the case for an empty list.
  const group = isPaymentSettled(pendingStatusData) ? undefined : groups[index];
  const isNeeded = group !== undefined;

  const openPage = useEffectEvent(() => {
    if (group) return logPage(group);
    // A link may lead here before there is a return, or after all is said. As the first step it can
    // be left only once the navigator has begun.
    const timer = setTimeout(() => navigateToTaxProgressScreen(navigation));
    return () => clearTimeout(timer);
  });
  // Runs again when the page changes or a group appears or goes, not on every refresh of the
  // payment data, so a page is not logged twice for new amounts. If a group turns up before the
  // timer fires, the cleanup cancels the redirect.
  useEffect(() => openPage(), [index, isNeeded]);

  const finish = () => {
    logInfoEvent({ short_desc: 'tax_payments_done' });
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  if (!group) return null;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={TAX_PAYMENT_NAV_TEXT}
      showLoader={isSaving}
      containerStyle={styles.edgeToEdge}
    >
      <View style={styles.pages}>
        <Pager
          items={groups}
          index={index}
          keyOf={({ paymentType }) => paymentType}
          renderPage={(page) => <TaxPaymentAmountView group={page} />}
        />
        <PaymentBottomDrawer
          paymentType={group.paymentType}
          hasTwoPages={groups.length > 1}
          step={index + 1}
          isSaving={isSaving}
          setIsSaving={setIsSaving}
          goToNextPayment={() => setIndex(index + 1)}
          onDone={finish}
        />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  pages: { flex: 1 },
});
