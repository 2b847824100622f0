/*
 * Lets a caller await a notice about changed categories. Opening returns a promise that stays
 * pending until the sheet is closed; once the persisted flag is set, opening returns at once and
 * shows nothing.
 */
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/store/rootState';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/shell/persistedUserData';

/** Shows once, and never again, that the IRS categories have changed. */
export const useIRSCategoryUpdated = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const [isIRSCategoryBSVisible, setIsVisible] = useState(false);
  // Carries the promise's resolve function from opening to closing; a ref, since nothing drawn
  // depends on it.
  const goOn = useRef<() => void>(undefined);

  const openIRSCategoryUpdatedBS = useCallback(async () => {
    // Read at the time of the call, so the callback sees the latest flag without being recreated.
    if (getState().persistedUserData.isIRSCategoryUpdatedShown) return;
    await new Promise<void>((resolve) => {
      goOn.current = resolve;
      requestAnimationFrame(() => setIsVisible(true));
    });
  }, [getState]);

  const onCloseIRSCategoryUpdatedBS = useCallback(() => {
    // The flag is set on closing, so a sheet that was opened but not closed can appear again.
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.isIRSCategoryUpdatedShown, true));
    setIsVisible(false);
    goOn.current?.();
  }, [dispatch]);

  return { openIRSCategoryUpdatedBS, onCloseIRSCategoryUpdatedBS, isIRSCategoryBSVisible };
};
