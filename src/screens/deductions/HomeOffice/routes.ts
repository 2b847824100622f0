import type { TransactionId } from '@/contract/records/transactions';
import { route } from '@/kit/navigation/route';
import type { RowText, Selection } from '@/shared/TransactionList';
import type { ChosenForHomeOffice } from './hooks/useHomeOffice';

export const routes = {
  SelectExpensesForHome: route<
    | {
        /** Takes the place of going back once the choice has been saved. */
        onDone?: (chosen: ChosenForHomeOffice) => void;
      }
    | undefined
  >({ screenView: 'SelectExpensesForHome' }),
  DeductionExpenseList: route<{
    /** Lists the deductions that can be added, or else the merchant that `backText` names. */
    isDeList: boolean;
    backText: string;
    handleButtonAction: (selected: Selection) => void;
    preSelectedIds?: TransactionId[];
    getLeftTitle?: RowText;
    getLeftSubtitle?: RowText;
    getRightTitle?: RowText;
    getRightSubtitle?: RowText;
  }>({ screenView: 'DeductionExpenseList' }),
};

export const load = () => import('./screens');
