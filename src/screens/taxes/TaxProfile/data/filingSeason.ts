import { isTaxFilingSeason } from '@/constants/helpers/attribution';
import { getDaysToFile } from '@/constants/helpers/taxDeadlines';
import type { RootState } from '@/store/rootState';
import { isFilingExtended } from '@/store/selectors/filing';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';

/** Whether last year's profile is still needed for a tax return. */
export const isPrevYearToFile = (state: RootState): boolean =>
  isFilingExtended(state)
    ? getDaysToFile(new Date(), true) !== undefined
    : isTaxFilingSeason() && !getFiledTaxesAnswerForPrevYear(state);
