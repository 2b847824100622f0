import { useEffect, useState } from 'react';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { dispatch } from '@/store/storeRef';

/**
 * Accounts may have been saved without the device hearing of it: the app was closed before the
 * answer came. Asks for them when wanted, and tells whether the first answer is still awaited.
 */
export const useSavedAccounts = (isWanted: boolean): boolean => {
  const [hasAnswer, setHasAnswer] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const ask = async () => {
      await dispatch(fetchPlaidAccountInfo());
      setHasAnswer(true);
    };
    void ask();
  }, [isWanted]);
  return isWanted && !hasAnswer;
};
