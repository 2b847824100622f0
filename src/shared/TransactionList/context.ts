import { createContext, useContext } from 'react';
import type { TransactionListValue } from './useTransactionList';

/** Each list gives its own value to its pieces. */
export const TransactionListContext = createContext<TransactionListValue | null>(null);

export const useTransactionListContext = (): TransactionListValue => {
  const value = useContext(TransactionListContext);
  if (!value) throw new Error('This piece belongs inside a transaction list');
  return value;
};
