/*
 * Shows what the undecided expenses of the filing year are worth and, on confirmation, rejects
 * them in one request. A selector reduces the year's expenses to ids and a total: the total goes
 * into the question, the ids into the rejection. Leaving by the header, the device's back button
 * or the secondary button sends the same back event and changes no expense.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLASSIFICATION_STATUS, SWIPE_ACTIONS } from '@/constants/classification';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { classifyExpense } from '@/services/transactions/changes';
import { oncePer } from '@/services/transactions/memo';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { SCREEN_EVENT, TAX_FILING_YEAR } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

/** Those put aside for a CPA or for later are pending too. */
const getPending = oncePer((expenses: readonly TransactionRecord[]) => {
  const ids: TransactionId[] = [];
  let total = 0;
  for (const { id, classification_status, current_amount } of expenses) {
    // Decided expenses are passed over, so they enter neither the ids nor the total. With 40 and
    // 10 still POSSIBLE and 25 decided, the result is two ids and a total of 50.
    if (classification_status !== CLASSIFICATION_STATUS.POSSIBLE) continue;
    ids.push(id);
    total += current_amount;
  }
  // Each run builds a new object, which a selector that compares by reference would take for a
  // change; hence the wrapping in oncePer.
  return { ids, total };
});

/** Asks once more before whatever is undecided is given up. */
export const FileTaxRejectPendingExpenses = ({
  navigation,
}: StepProps<'FileTaxRejectPendingExpenses'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxRejectPendingExpenses');
  const { ids, total } = useSelector(({ transactionsData }) =>
    getPending(transactionsData.allYearsExpenses[TAX_FILING_YEAR]),
  );
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  // The device's back button takes the same path as the buttons, so the filing flow hears of it as
  // well.
  useBackHandler(goBack);

  const rejectAll = () => {
    const screen = 'FileTaxRejectPendingExpenses';
    // With nothing pending there is nothing to classify, yet the filing still goes on. The request
    // is not awaited: the event below goes out without its result.
    if (ids.length > 0)
      void dispatch(classifyExpense({ action: SWIPE_ACTIONS.reject, expenseIds: ids, screen }));
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle="Reject all pending expenses"
      primaryButtonIsError
      primaryButtonOnPress={rejectAll}
      secondaryButtonTitle="I want to claim more deductions"
      secondaryButtonOnPress={goBack}
    >
      <View style={styles.content}>
        <Image accessible={false} source={assetIndex.billRejected} style={styles.picture} />
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          Are you sure you’ve already claimed all the deductions?
        </Text>
        <Text center color={themeColor.silver}>
          {`If yes, we will reject remaining expenses worth\u00a0${CurrencyNumberFormatNoDec(total)}`}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 80, height: 80 },
});
