/*
 * Carries the card screen's value to its pieces and throws where no provider stands above them.
 */
import { createContext, useContext } from 'react';
import type { CardScreenValue } from './useCardScreen';

export const CardScreenContext = createContext<CardScreenValue | null>(null);

export const useCardScreenContext = (): CardScreenValue => {
  const value = useContext(CardScreenContext);
  if (!value) throw new Error('This piece belongs on the card screen');
  return value;
};
