/*
 * Holds up its caller with a promise until the notice is closed: opening stores the resolver in a
 * ref, and closing calls it.
 */
import { useCallback, useRef, useState } from 'react';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

/** Shows once, and never again, that the IRS categories have changed. */
export const useIRSCategoryUpdated = () => {
  const [isIRSCategoryBSVisible, setIsVisible] = useState(false);
  const goOn = useRef<() => void>(undefined);

  const openIRSCategoryUpdatedBS = useCallback(async () => {
    // Read from the store at call time, because this callback is created once and would keep an
    // old value.
    if (getState().persistedUserData.isIRSCategoryUpdatedShown) return;
    await new Promise<void>((resolve) => {
      goOn.current = resolve;
      // The notice opens a frame later, after the resolver is in place.
      requestAnimationFrame(() => setIsVisible(true));
    });
  }, []);

  const onCloseIRSCategoryUpdatedBS = useCallback(() => {
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.isIRSCategoryUpdatedShown, true));
    setIsVisible(false);
    goOn.current?.();
  }, []);

  return { openIRSCategoryUpdatedBS, onCloseIRSCategoryUpdatedBS, isIRSCategoryBSVisible };
};
