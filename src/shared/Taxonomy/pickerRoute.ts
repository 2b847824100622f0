import type { TransactionId } from '@/contract/records/transactions';
import type { AskedQuestion } from '@/shared/CPAQuestion';

/** What the category picker hands back when it is left, by whatever way. */
export type IrsCategoryPickerResult = {
  /** Null when the user chose none. */
  newCategory: string | null;
  /** Whether all expenses of the merchant are meant. */
  updateAllLinkedtxns: boolean;
  updatedPercentage?: number;
  isDeductionIntroOpen?: boolean;
} & Partial<AskedQuestion>;

/** The result after a question to the CPA was sent from the picker. */
export type AskedFromPicker = IrsCategoryPickerResult & AskedQuestion;

export type IrsCategoryPickerParams = {
  expenseIds?: TransactionId[];
  /** The caller confirms and saves the choice itself. */
  isTaxonomy?: boolean;
  defaultSelectedCategory?: string | null;
  showSaveButton?: boolean;
  /** A tap hands the category back at once. */
  fromAddExpense?: boolean;
  fromEditTransaction?: boolean;
  askForBulkUpdate?: boolean;
  shouldShowSnackbar?: boolean;
  showMarkCPAButton?: boolean;
  prevScreen?: string;
  onGoBack?: (result: IrsCategoryPickerResult) => void;
};
