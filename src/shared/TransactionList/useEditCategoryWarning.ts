/*
 * Turns a confirmation sheet into a promise: the caller awaits confirmDeductionsOnly while the
 * sheet is drawn from the returned state, and its two buttons settle the answer.
 */
import { useState } from 'react';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

type Selected = { deductions: TransactionRecord[]; selectedExpenses: TransactionId[] };

export type EditIRSConfirmation = Partial<Selected> & {
  isOpen?: boolean;
  onCancel?: () => void;
  onConfirm?: () => void;
};

/** Warns when an IRS category is wanted for expenses that cannot have one. */
export const useEditCategoryWarning = () => {
  const [editIRSConfirmationBS, setWarning] = useState<EditIRSConfirmation>({});

  const confirmDeductionsOnly = (selected: Selected) =>
    new Promise<boolean>((resolve) => {
      const close = (isConfirmed: boolean) => {
        // Only isOpen changes, so the lists of expenses stay in the state after the sheet is
        // closed.
        setWarning((warning) => ({ ...warning, isOpen: false }));
        resolve(isConfirmed);
      };
      setWarning({
        ...selected,
        isOpen: true,
        onCancel: () => close(false),
        onConfirm: () => close(true),
      });
    });

  return { editIRSConfirmationBS, confirmDeductionsOnly };
};
