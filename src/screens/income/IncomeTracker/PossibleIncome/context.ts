/*
 * Shares the one review state of usePossibleIncomeCards with the views below it, so they need no
 * props for it.
 */
import { createContext, useContext } from 'react';
import type { usePossibleIncomeCards } from './hooks/usePossibleIncomeCards';

type PossibleIncomeCardsValue = ReturnType<typeof usePossibleIncomeCards>;

export const PossibleIncomeCardsContext = createContext<PossibleIncomeCardsValue | null>(null);

export const usePossibleIncomeCardsContext = (): PossibleIncomeCardsValue => {
  const value = useContext(PossibleIncomeCardsContext);
  // Null means there is no provider above, and failing here names the cause at once.
  if (!value) throw new Error('This piece belongs to the review of deposits');
  return value;
};
