import { getDaysToFile } from '@/constants/helpers/taxDeadlines';
import { APP_PREV_YEAR } from '@/constants/years';
import { getTaxFilingData } from '@/services/api/taxEngine';
import { isFilingExtended } from '@/store/selectors/filing';
import { setTaxExtension } from '@/store/slices/fileTaxReturn';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import type { Thunk } from '@/store/storeRef';

/** With an extension the app names a later deadline. Until one is filed the accountants may do so. */
export const fetchExtensionIfNeeded = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isTooLate = getDaysToFile(new Date(), true) === undefined;
  const isFiled = getFiledTaxesAnswerForPrevYear(getState());
  if (isTooLate || isFiled || isFilingExtended(getState())) return;
  try {
    const { data } = await getTaxFilingData({ app_year: APP_PREV_YEAR });
    if (data.tax_extension_data) dispatch(setTaxExtension(data.tax_extension_data));
  } catch {
    // What is known stays, and the next call asks again.
  }
};
