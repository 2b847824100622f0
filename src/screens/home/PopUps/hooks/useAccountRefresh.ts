import { useEffect, useState } from 'react';
import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import { subscribeToReturns } from '@/platform/appState/returns';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * Loads the linked accounts for whoever signs in or comes back to the app. True once they are here;
 * the tokens that link an account anew have then come too, or cannot be had.
 */
export const useAccountRefresh = (): boolean => {
  const isSignedIn = useSelector(({ profile }) => isAuthTokenExpectedToBePresent(profile.userType));
  const [hasFinished, setHasFinished] = useState(false);

  useEffect(() => {
    if (!isSignedIn) return;
    let newest = 0;
    const refresh = async () => {
      newest += 1;
      const own = newest;
      setHasFinished(false);
      let haveArrived = false;
      await dispatch(
        fetchPlaidAccountInfo(() => {
          haveArrived = true;
        }),
      );
      if (own === newest) setHasFinished(haveArrived);
    };

    void refresh();
    const unsubscribe = subscribeToReturns(() => void refresh());
    return () => {
      newest += 1;
      setHasFinished(false);
      unsubscribe();
    };
  }, [isSignedIn]);

  return hasFinished;
};
