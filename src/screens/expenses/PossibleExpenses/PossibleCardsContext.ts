/*
 * Shares the result of usePossibleCards down the tree; the null default lets the reading hook
 * throw at once outside the provider.
 */
import { createContext, useContext } from 'react';
import type { usePossibleCards } from './hooks/usePossibleCards';

export type PossibleCardsValue = ReturnType<typeof usePossibleCards>;

export const PossibleCardsContext = createContext<PossibleCardsValue | null>(null);

export const usePossibleCardsContext = (): PossibleCardsValue => {
  const value = useContext(PossibleCardsContext);
  if (!value) throw new Error('This piece belongs to the review');
  return value;
};
