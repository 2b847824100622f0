import { useEffect, useState } from 'react';
import { getTopInstitutions } from '@/services/api/accounts';
import type { Bank } from './linkPurpose';

/** The banks of the local backend; `undefined` while they load. */
export const useBanks = () => {
  const [banks, setBanks] = useState<Bank[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      try {
        const { data } = await getTopInstitutions();
        const found = data.map((bank: { institution_id: string; display_name: string }) => ({
          id: bank.institution_id,
          name: bank.display_name,
        }));
        if (isWanted) setBanks(found);
      } catch {
        if (isWanted) setHasFailed(true);
      }
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [attempt]);

  const retry = () => {
    setHasFailed(false);
    setAttempt((before) => before + 1);
  };
  return { banks, hasFailed, retry };
};
