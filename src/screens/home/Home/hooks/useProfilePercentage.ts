/*
 * Requests the completion percentage for the supported years whenever the home gains focus, and
 * holds back the store's figure while it could be a mere starting value.
 */
import { useEffect, useState } from 'react';
import { SUPPORTED_YEARS } from '@/constants/years';
import { useEffectEvent } from '@/platform/effectEvent';
import { getCurrentAppYearTaxProfileCompletePercentage } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { homeActions } from '../data/homeActions';

/** How much of the tax profile is answered; undefined until that is known. */
export const useProfilePercentage = (isFocused: boolean, appYear: number): number | undefined => {
  const percentage = useSelector(getCurrentAppYearTaxProfileCompletePercentage);
  const [loadedYears, setLoadedYears] = useState<readonly number[]>([]);

  const loadYears = useEffectEvent(() => {
    if (!isFocused) return;
    // Years whose request brought nothing stay out of loadedYears, so the next focus asks for them
    // again.
    for (const year of SUPPORTED_YEARS.filter((one) => !loadedYears.includes(one)))
      void homeActions.fetchTaxProfileCompletePercentage(year).then((hasCome) => {
        if (hasCome) setLoadedYears((years) => [...years, year]);
      });
  });
  useEffect(() => loadYears(), [isFocused]);

  // A zero is ambiguous: 40 is returned at once, but 0 becomes undefined until appYear is among
  // the loaded years.
  return percentage > 0 || loadedYears.includes(appYear) ? percentage : undefined;
};
