/*
 * Asks for confirmation before an account is deleted together with its expenses, showing the
 * deductions at stake. On success the store is brought up to date at once, then the transaction
 * lists are fetched again. Success and failure both end on the list of accounts, where a delayed
 * toast tells which it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { useWhenInFront } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { useToast } from '@/kit/ToastBar';
import { deleteUnlinkedCard } from '@/services/actions/accounts';
import { deleteCard } from '@/services/api/accounts';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { getDeductionSummaryByAccount } from '@/services/transactions/selectors';
import { resetUndoStack } from '@/services/transactions/undo';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { changeAccount } from '../data/changeAccount';
import { TOASTS } from '../data/toasts';
import { FullScreenDialog } from './FullScreenDialog';

/**
 * Totals below this are not mentioned: 99 shows no card, 100 does.
 */
const LEAST_SHOWN = 100;
/** Until the list has come to rest. */
const TOAST_DELAY = 500;

export const DeleteUnlinkedCardOverlay = ({ id, onClose }: { id: number; onClose: () => void }) => {
  const whenInFront = useWhenInFront();
  const { totalDeductions } = useSelector(getDeductionSummaryByAccount(id));
  const navigation = useAppNavigation();
  const { showToast } = useToast();
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async () => {
    // Not set back after a failure either, since both outcomes leave for the list. Until then
    // neither button can be pressed, so the deletion cannot be sent twice or closed midway.
    setIsDeleting(true);
    try {
      // The last argument describes the state aimed at: no account under this id any more.
      await changeAccount(deleteCard(id), id, (account) => account === undefined);
      // Removes the account from the store first, so the list does not show it on arrival. The two
      // fetches are not awaited and do not delay leaving.
      dispatch(deleteUnlinkedCard(id));
      dispatch(resetUndoStack());
      dispatch(fetchTransactions());
      dispatch(fetchPossibleTxns());
      // The timer starts before the navigation below and runs on through it, so the toast appears
      // over the list.
      setTimeout(() => showToast(TOASTS.deleted), TOAST_DELAY);
    } catch {
      setTimeout(() => showToast(TOASTS.deleteFailed), TOAST_DELAY);
    }
    whenInFront(() => goTo(navigation, 'MyCards'));
  };
  return (
    <FullScreenDialog
      title="Are you sure?"
      text="Deleting your account will also delete your expenses and deductions, which is not recommended if you're planning to file taxes with Velmor."
      confirm={{ title: 'Delete account and expenses', onPress: remove, disabled: isDeleting }}
      cancel={{ title: "No, don't delete", onPress: onClose, disabled: isDeleting }}
    >
      {totalDeductions >= LEAST_SHOWN ? (
        <View style={[commonStyles.card, styles.deductions]}>
          <Text>Total deductions</Text>
          <Text fontWeight="SemiBold">{CurrencyNumberFormat(totalDeductions)}</Text>
        </View>
      ) : null}
    </FullScreenDialog>
  );
};

const styles = StyleSheet.create({
  deductions: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
});
