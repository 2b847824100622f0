import { FILED_TAX_EXTENSION_ANSWER, TAX_EXTENSION_STATUS } from '@/constants/taxProfileVocabulary';
import type { RootState } from '@/store/rootState';
import {
  getFiledTaxExtensionAnswerForPrevYear,
  getFiledTaxesAnswerForPrevYear,
} from '@/store/slices/taxProfile';

/** Our accountants have filed an extension, or the person had one before they came to us. */
const hasExtension = (state: RootState): boolean =>
  state.fileTaxReturn.extension.status === TAX_EXTENSION_STATUS.FILED ||
  getFiledTaxExtensionAnswerForPrevYear(state) === FILED_TAX_EXTENSION_ANSWER.YES;

/** Last year's return is still to be filed, but only in October. */
export const isFilingExtended = (state: RootState): boolean =>
  hasExtension(state) && !getFiledTaxesAnswerForPrevYear(state);
