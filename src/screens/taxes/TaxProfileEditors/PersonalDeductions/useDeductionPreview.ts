/*
 * Keeps the itemized summary in the store in step with deductions that are chosen but not yet
 * saved. Done puts the choice in place and reloads the sums; saving or leaving removes it again. A
 * ref remembers whether a choice is being tried out, and both ways out consult it, so the sums are
 * reloaded only where they may differ from the saved answer.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { notifyError } from '@/services/notices';
import { fetchItemizedData, tryOutDeductions } from '@/services/transactions/loads';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { dispatch, getState } from '@/store/storeRef';

/** Shows what chosen deductions come to before they are saved. */
export const useDeductionPreview = (appYear: number) => {
  // A ref, not state: the cleanup and onSaved need its current value, and no rendering depends on
  // it.
  const isTrying = useRef(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Looks into the store at each call, since a status captured at render would be old after an
  // await.
  const statusIs = (status: string) =>
    getState().transactionsData.itemizedStatus[appYear] === status;

  useFocusEffect(
    useCallback(() => {
      // Runs on every focus, so expenses changed on a screen opened from here are picked up on
      // return.
      void dispatch(fetchItemizedDataIfOutdated());
    }, []),
  );

  // The fetch is given only the year, so the deductions must be put in place before it is
  // dispatched. A failure is read from the status afterwards and leaves the choice in the editor,
  // which can still be saved.
  const fetchItemizedDeduction = async (deductions: readonly string[]) => {
    isTrying.current = true;
    tryOutDeductions(appYear, deductions);
    setIsRefreshing(true);
    await dispatch(fetchItemizedData({ appYear }));
    setIsRefreshing(false);
    if (statusIs(REDUX_STATUS.FAILED))
      notifyError('The amounts could not be updated. Please try again.');
  };

  // The returned cleanup runs when the editor unmounts or the year changes, and then still refers
  // to the year it was set up for.
  useEffect(
    () => () => {
      // Left without saving: the saved answer counts again.
      if (!isTrying.current) return;
      isTrying.current = false;
      tryOutDeductions(appYear, null);
      void dispatch(fetchItemizedData({ appYear }));
    },
    [appYear],
  );

  // When the preview succeeded, the store already shows the saved choice and nothing is loaded.
  // When it failed, or the cleanup has cleared the ref during the save, an edited answer causes a
  // reload. The ref must be read before it is cleared; clearing it keeps a later unmount from
  // undoing the choice.
  const onSaved = (wasEdited: boolean) => {
    // After a failure, or when the editor was left meanwhile, the store holds other amounts.
    const isShown = isTrying.current && statusIs(REDUX_STATUS.SUCCEEDED);
    isTrying.current = false;
    tryOutDeductions(appYear, null);
    if (wasEdited && !isShown) void dispatch(fetchItemizedData({ appYear }));
  };

  return { isRefreshing, fetchItemizedDeduction, onSaved };
};
