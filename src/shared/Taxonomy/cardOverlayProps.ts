import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { AskedFromPicker } from './pickerRoute';

export type CardOverlayProps = {
  isSingleExpense: boolean;
  expenseIds: TransactionId[];
  /** The calling screen's name, for the events. */
  appScreen: string;
  onBackPress: () => void;
  close: () => void;
  handleDoneAndClose: () => void;
  defaultUserSelectedCategory?: string | null;
  /** By merchant. */
  allRemainingExpenses?: readonly (readonly TransactionRecord[])[];
  setSingleCardListTaxnomoyApplicableForAll?: (applies: boolean) => void;
  continueCPAAction?: (question: AskedFromPicker) => unknown;
  /** Takes the choice instead of the expenses. */
  onDoneAddExpenseFlow?: (choice: { irsCategory: string; l2: string }) => void;
  ignoreSuggestedCategories?: boolean;
};
