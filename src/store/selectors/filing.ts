import { TAX_EXTENSION_STATUS } from '@/constants/taxProfileVocabulary';
import type { RootState } from '@/store/rootState';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';

/** Last year's return is still to be filed, but only in October. */
export const isFilingExtended = (state: RootState): boolean =>
  state.fileTaxReturn.extension.status === TAX_EXTENSION_STATUS.FILED &&
  !getFiledTaxesAnswerForPrevYear(state);
