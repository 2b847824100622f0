/*
 * Fetches the tax profile again once a return is approved, and announces the change of year to a
 * user who was on the previous one.
 */
import { useCallback } from 'react';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';

/** The return may be approved while the app is open: from then on the new year is worked on. */
export const useYearTurn = () => {
  const { showToast } = useToast();
  return useCallback(() => {
    // Already filed means already turned, so a user who went back to the filed year is left there.
    if (getFiledTaxesAnswerForPrevYear(getState())) return;
    // Read before the fetch, after which the selected year may have changed.
    const wasPrevYear = getState().appYear === APP_PREV_YEAR;
    const tell = (_: unknown, isFiled: boolean) => {
      if (isFiled && wasPrevYear)
        showToast({
          message: `Your ${APP_PREV_YEAR} taxes are filed. Year switched to ${APP_CURR_YEAR}`,
          icon: 'TICK_FILLED',
          iconColor: themeColor.velmorGreen,
        });
    };
    dispatch(fetchTaxProfileDetails(tell));
  }, [showToast]);
};
