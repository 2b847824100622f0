/*
 * Sums the income deposits into one pressable figure and, below it, decides what stands in the
 * place of the reminder card. A press logs the event and sets the local flag that opens the
 * explaining sheet; the sheet clears the same flag through its change callback. Card and sheet
 * receive one computed total, so they cannot disagree.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { totalOf } from '../../hooks/useDepositPiles';
import type { KnownReminders } from '../hooks/useIncomeReminders';
import { IncomeToDate } from './IncomeToDate';
import { RoomForReminderCard, SetUpReminderCard } from './SetUpReminderCard';

const FOOTNOTE =
  '*Income to date represents only the deposits you’ve classified from your connected accounts and may not reflect the amount you declare on your tax return.';

const logSeen = () =>
  logInfoEvent({
    short_desc: 'income_sumary_seen',
    platformsInfo: { uxcam: true, firebase: false },
  });

/**
 * The deposits must already be narrowed down to income, since everything passed in is summed
 * without a filter.
 */
type Props = {
  incomeTxns: TransactionRecord[];
  /**
   * Three outcomes matter. While loading, the invisible double keeps the room. An empty list shows
   * the card. A filled list, or undefined after a failed request, shows nothing, so a failure is
   * not taken for "no reminders".
   */
  reminders: KnownReminders;
};

/**
 * Example: with deposits in the list and `reminders` at `{ incomeReminders: [], isLoading: false
 * }`, the total is followed by the set-up card. With one reminder in the list, the total stands
 * alone.
 */
export const TotalIncome = ({ incomeTxns, reminders }: Props) => {
  const [isExplained, setIsExplained] = useState(false);
  const totalIncome = totalOf(incomeTxns);
  // Logs each time the screen gains focus, not just on mount. The empty dependency list keeps the
  // callback's identity; a new function on every render would run the effect again, and opening
  // the sheet would count as another view.
  useFocusEffect(useCallback(logSeen, []));

  const explain = () => {
    logClickEvent({
      short_desc: 'income_to_date',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: 'Income to date',
    });
    setIsExplained(true);
  };
  return (
    <>
      <View style={styles.section}>
        <Touchable onPress={explain} style={styles.card}>
          <Image source={assetIndex.incomeGraph} resizeMode="contain" style={styles.graph} alt="" />
          <View style={styles.texts}>
            <Text type="XS" fontWeight="SemiBold">
              GROSS INCOME TO DATE*
            </Text>
            <View style={styles.amount}>
              <Text type="L" fontWeight="ExtraBold" color={themeColor.offWhite}>
                {CurrencyNumberFormatNoDec(totalIncome)}
              </Text>
              <Icon type={Icon.TYPE.INFORMATION} size="XXS" color={themeColor.silver} />
            </View>
          </View>
        </Touchable>
        <Text type="S" color={themeColor.silver}>
          {FOOTNOTE}
        </Text>
      </View>
      {reminders.isLoading ? <RoomForReminderCard /> : null}
      {reminders.incomeReminders?.length === 0 ? <SetUpReminderCard /> : null}
      <IncomeToDate isVisible={isExplained} onChange={setIsExplained} totalIncome={totalIncome} />
    </>
  );
};

const styles = StyleSheet.create({
  section: {
    gap: 12,
    marginBottom: 32,
    paddingTop: 28,
    paddingBottom: 24,
    paddingHorizontal: 16,
    borderBottomWidth: 8,
    borderBottomColor: themeColor.black90,
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  graph: { width: 64, height: 64 },
  texts: { flex: 1, gap: 4 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
