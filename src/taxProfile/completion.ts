import { getTaxProfileCompletionDetails } from '@/services/api/taxEngine';

/** How much of the year's tax profile is answered, from 0 to 100. */
export const fetchTaxProfileCompletePercentage = async (year: number): Promise<number> => {
  const { data } = await getTaxProfileCompletionDetails({
    year,
    completion_pct_version: 2,
    required_fields: 'completion_percentage',
  });
  return data.completion_percentage;
};
