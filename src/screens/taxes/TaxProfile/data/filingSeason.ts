import { isTaxFilingSeason } from '@/constants/helpers/attribution';
import type { RootState } from '@/store/rootState';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';

/** Whether last year's profile is still needed for a tax return. */
export const isPrevYearToFile = (state: RootState): boolean =>
  isTaxFilingSeason() && !getFiledTaxesAnswerForPrevYear(state);
