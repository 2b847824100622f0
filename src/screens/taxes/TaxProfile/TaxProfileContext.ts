import { createContext } from 'react';
import { REANALYSING_EXPENSE_STATUS } from '@/taxProfile/editorTexts';
import type { useTaxProfile } from './hooks/useTaxProfile';

/** What the screens of the tax profile share; the same editors in other flows start nothing. */
export const TaxProfileContext = createContext<ReturnType<typeof useTaxProfile>>({
  reanalysingExpenseStatus: REANALYSING_EXPENSE_STATUS.IDLE,
  setShouldFetchReanalysingExpenseStatus: () => {},
});
