import { getTaxProfileCompletionDetails } from '@/services/api/taxEngine';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileCompletePercentage } from './backendActions';

/** How much of the year's tax profile is answered, from 0 to 100. */
export const fetchTaxProfileCompletePercentage = async (year: number): Promise<number> => {
  const { data } = await getTaxProfileCompletionDetails({
    year,
    completion_pct_version: 2,
    required_fields: 'completion_percentage',
  });
  return data.completion_percentage;
};

/** Gives whether it has come; otherwise the percentage of before stays. */
export const refreshTaxProfileCompletePercentage = async (year: number): Promise<boolean> => {
  try {
    const percentage = await fetchTaxProfileCompletePercentage(year);
    dispatch(saveTaxProfileCompletePercentage(percentage, year));
    return true;
  } catch {
    return false;
  }
};
