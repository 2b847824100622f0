/*
 * Shows a bottom sheet with the number of deductions that need another look. It is open from the
 * moment it is mounted and reports that visit once. Closing it, by the button or by the sheet
 * itself, hides it and fetches the transaction totals again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { countOf } from '@/constants/helpers/texts';
import type { TxnSummary } from '@/contract/records/summaries';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { postScreenVisited } from '@/services/api/users';
import { fetchTxnsTotalSummary } from '@/services/transactions/loads';
import { dispatch, getState } from '@/store/storeRef';

const { ExpensesDoc } = assetIndex;

/** Tells of deductions that the backend had left without an IRS category. */
export const BuggyExpenseBottomSheet = ({
  txnsTotalSummary,
}: {
  /**
   * Only the first entry is read; an empty list gives a count of 0.
   */
  txnsTotalSummary: TxnSummary[];
}) => {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const visit = { screen_name: VISITED_SCREEN_NAMES_IN_BACKEND.IRS_CAT_BUG_INTERVENTION };
    // A failed report is dropped without a word, as the sheet works the same without it.
    postScreenVisited(visit).catch(() => {});
  }, []);
  const close = () => {
    // Both the button and the sheet call this, so a call after the sheet is hidden must not fetch
    // a second time.
    if (!isVisible) return;
    setIsVisible(false);
    // The year is read at the time of closing, not when the sheet was opened.
    void dispatch(fetchTxnsTotalSummary(getState().appYear));
  };
  return (
    <DynamicBottomSheet isVisible={isVisible} onClose={close} portalName="buggyExpenses">
      <View style={sheetStyles.content}>
        <ExpensesDoc />
        <Text center type="L" fontWeight="SemiBold">
          {`Additional information required for ${countOf(txnsTotalSummary[0]?.buggy_txns_count ?? 0, 'deduction')}`}
        </Text>
        <Text center type="BASE" color={themeColor.silver}>
          A.I. found deductions without IRS categories and added them for your review.
        </Text>
        <PrimaryButton title="Okay" onPress={close} containerStyle={sheetStyles.button} />
      </View>
    </DynamicBottomSheet>
  );
};

const sheetStyles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingBottom: 8 },
  button: { alignSelf: 'stretch' },
});
