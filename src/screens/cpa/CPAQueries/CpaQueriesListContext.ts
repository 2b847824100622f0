/*
 * Passes the result of useCpaQueriesList down to the screens. Without a provider the value is
 * null, which useCpaQueries turns into an error, so its callers need no check.
 */
import { createContext, useContext } from 'react';
import type { useCpaQueriesList } from './hooks/useCpaQueriesList';

type Value = ReturnType<typeof useCpaQueriesList>;

export const CpaQueriesListContext = createContext<Value | null>(null);

export const useCpaQueries = (): Value => {
  const value = useContext(CpaQueriesListContext);
  if (!value) throw new Error('This screen belongs into CpaQueriesStack');
  return value;
};
