/*
 * Asks for confirmation before a split expense is undone, then carries the answer out. Confirming
 * posts the parent's id to the server; once that succeeds, two parts of the store are marked
 * obsolete, the caller's undo handler runs and the sheet closes. If the request fails, the error
 * is reported, a notice appears and the sheet stays open, so the user can press again or keep the
 * split.
 */
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/common/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import type { TransactionRecord } from '@/contract/records/transactions';
import { captureSentryException } from '@/services/analytics/sinks';
import { postDiscardSplitExpenses } from '@/services/api/transactions';
import { notify } from '@/services/notices';
import { setItemizedObsolete, setTxnTotalSummaryObsolete } from '@/services/transactions/statuses';
import { dispatch } from '@/store/storeRef';

type Props = {
  expense: TransactionRecord;
  onClose: () => void;
  handleCardUndo: (options: { hasUserConfirmedSplitUndo: boolean }) => void;
};

/** Undoing a split deletes its parts, so the user is asked first. */
export const SplitExpenseUndoBottomSheet = ({ expense, onClose, handleCardUndo }: Props) => {
  const discard = async () => {
    try {
      // Awaited before any local change, so the store and the caller are not touched while the
      // server may still hold the split.
      await postDiscardSplitExpenses({ parent_expense_id: expense.id });
    } catch (error) {
      captureSentryException(error, 'postDiscardSplitExpenses');
      notify({
        message: 'The split could not be discarded. Please try again.',
        icon: 'ERROR_FILLED',
        iconColor: themeColor.errorRed,
      });
      // Leaving here keeps a failed request from closing the sheet or telling the caller that the
      // split is gone.
      return;
    }
    dispatch(setTxnTotalSummaryObsolete());
    dispatch(setItemizedObsolete());
    // The flag tells the handler that the question has been answered in this sheet.
    handleCardUndo({ hasUserConfirmedSplitUndo: true });
    onClose();
  };
  return (
    <DynamicBottomSheet
      isVisible
      title="Discard Split Expenses?"
      onClose={onClose}
      portalName="splitExpenseUndo"
    >
      <View style={sheetStyles.content}>
        <Text center type="BASE" color={themeColor.silver}>
          The split expenses will be deleted. You can classify the original expense or split it
          again.
        </Text>
        <PrimaryButton title="Discard split" onPress={discard} />
        <SecondaryButton title="Keep split" onPress={onClose} />
      </View>
    </DynamicBottomSheet>
  );
};

const sheetStyles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 8 },
});
