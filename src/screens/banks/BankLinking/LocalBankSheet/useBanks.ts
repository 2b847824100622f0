/*
 * Fetches the backend's top institutions and reshapes them into Bank objects for BanksPage, with
 * display_name as the name and the logo where there is one.
 */
import { useQuery } from '@/kit/hooks';
import { getTopInstitutions } from '@/services/api/accounts';
import type { Bank } from './linkPurpose';

const fetchBanks = async () => {
  const { data } = await getTopInstitutions();
  return {
    data: data.map(
      (bank): Bank => ({
        id: bank.institution_id,
        name: bank.display_name,
        logo: bank.logo_base64_encoded,
      }),
    ),
  };
};

/** The banks of the local backend. */
export const useBanks = () => useQuery({ queryFn: fetchBanks });
