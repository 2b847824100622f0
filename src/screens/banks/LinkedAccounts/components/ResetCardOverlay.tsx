/*
 * Asks whether the expenses of one account should be reset and, once confirmed, runs the reset.
 * The backend is asked first, then the stored account is updated and the transactions are loaded
 * again, with a toast for either outcome.
 */
import { countOf } from '@/constants/helpers/texts';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { useToast } from '@/kit/ToastBar';
import { resetCardTxn } from '@/services/actions/accounts';
import { resetAccount } from '@/services/api/accounts';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { getTransactionSummaryByAccount } from '@/services/transactions/selectors';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { changeAccount } from '../data/changeAccount';
import { TOASTS } from '../data/toasts';
import { FullScreenDialog } from './FullScreenDialog';

type Props = {
  id: number;
  detail: string;
  setShowLoader: (isShown: boolean) => void;
  onClose: () => void;
};

export const ResetCardOverlay = ({ id, detail, setShowLoader, onClose }: Props) => {
  const { total } = useSelector(getTransactionSummaryByAccount(id));
  const { showToast } = useToast();
  const reset = async () => {
    // The dialog goes before the request starts, so the parent's loader is what the user sees
    // meanwhile.
    onClose();
    setShowLoader(true);
    try {
      // Strictly false, as a missing account or an unset flag does not prove that the reset has
      // begun.
      const isResetting = (account?: LinkedAccount) => account?.historical_txns_synced === false;
      const data = await changeAccount(resetAccount(id), id, isResetting);
      // Without data there is nothing to store, yet the reset still counts as done and the lists
      // are loaded.
      if (data) dispatch(resetCardTxn(id, data));
      dispatch(fetchTransactions());
      dispatch(fetchPossibleTxns());
      showToast(TOASTS.reset);
    } catch {
      showToast(TOASTS.resetFailed);
    }
    setShowLoader(false);
  };
  return (
    <FullScreenDialog
      title="Reset expenses?"
      text={`All ${countOf(total, 'expense')} in ${detail} will be reset, and your classifications will be lost.`}
      confirm={{ title: 'Reset expenses', onPress: reset }}
      cancel={{ title: 'No, don’t reset', onPress: onClose }}
    />
  );
};
