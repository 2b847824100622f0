import type { ExpensePctType } from '@/constants/taxProfileVocabulary';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

export type ModifyExpensesParams = {
  /** Display name of a personal deduction. */
  optionId: string;
  /** The screen's name in its events. */
  screen?: string;
};

/** What was spent on a category, and how much of it counts. */
export type GetTotalAndDeductionAmount = (data: {
  expenses: readonly TransactionRecord[];
  deductionData: ItemizedDeductionSummary;
  category: string;
}) => { totalAmount: number; deductionAmount: number };

export type ModifyPercentageParams = {
  /** Without them, the deductions of the category. */
  txnIds?: readonly TransactionId[] | null;
  expensePctType?: ExpensePctType;
  /** Who opened the screen, for events and for the bank link. */
  flow?: string;
  onPressBack?: (result: { percentage: number }) => void;
  category?: string;
  middleTitle?: string;
  getTotalAndDeductionAmount?: GetTotalAndDeductionAmount;
  popupTitle?: string;
  popupInfo?: string;
  /** Paragraphs at the top of the drawer. */
  overlayInfo?: readonly string[];
  title?: string;
  totalAmountTitle?: string;
  deductionAmountTitle?: string;
  primaryButtonTitle?: string;
  overlayHeaderText?: string;
};
