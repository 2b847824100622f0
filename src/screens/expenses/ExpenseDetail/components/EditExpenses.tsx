import type { TransactionRecord } from '@/contract/records/transactions';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { useEditExpense } from '../hooks/useEditExpense';
import { EditAmountContent } from './EditAmountContent';

type Props = { expense: TransactionRecord; close: () => void };

/** Asks how much of an expense is for the business. It is open as long as it is mounted. */
export const EditExpenses = ({ expense, close }: Props) => {
  const edit = useEditExpense({ expense });
  return (
    <DynamicBottomSheet
      isVisible
      title="Business usage"
      portalName="editBusinessUsage"
      onClose={close}
    >
      <EditAmountContent edit={edit} onDone={close} />
    </DynamicBottomSheet>
  );
};
