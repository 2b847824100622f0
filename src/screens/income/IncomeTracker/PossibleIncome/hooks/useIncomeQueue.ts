/*
 * Reads the year's deposits and the backend's order from the store and builds the queue from them.
 * The result passes through two refs: one carries the previous groups into the next comparison,
 * the other holds the queue on display while the screen is out of focus or held.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import type { Bucket } from '@/constants/classification';
import { keepUnchangedGroups } from '@/shared/SwipeCard/keepUnchangedGroups';
import { useSelector } from '@/store/useSelector';
import { buildIncomeQueue, type DepositsById, type IncomeQueue } from '../data/incomeQueue';

/**
 * One shared object, since a new one per call would look like a change to the selector and the
 * memo.
 */
const NONE: DepositsById = {};

/** The year's deposits, and what is left of the pile. That stays as it is while nobody sees it. */
export const useIncomeQueue = (bucket: Bucket, isHeld: boolean) => {
  const isFocused = useIsFocused();
  const allDeposits = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsDeposits[appYear] ?? NONE,
  );
  // An array or a missing year gives undefined, and buildIncomeQueue then falls back to an empty
  // order.
  const order = useSelector(({ possibleTxnsData, appYear }) => {
    const year = possibleTxnsData.possibleToShow[appYear];
    return year && !Array.isArray(year) ? year.income_txns : undefined;
  });
  const previous = useRef<IncomeQueue['groups']>([]);
  const latest = useMemo(() => {
    const next = buildIncomeQueue(allDeposits, bucket, order);
    previous.current = keepUnchangedGroups(previous.current, next.groups);
    return { ...next, groups: previous.current };
  }, [allDeposits, bucket, order]);
  // Starts with the first queue even if the screen has no focus yet.
  const shown = useRef(latest);
  if (isFocused && !isHeld) shown.current = latest;
  return { allDeposits, queue: shown.current };
};
