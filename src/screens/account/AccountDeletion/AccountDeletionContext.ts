/*
 * Shares what one call of useAccountDeletion returns with the components under the provider; a
 * read outside it throws instead of yielding undefined.
 */
import { createContext, useContext } from 'react';
import type { useAccountDeletion } from './hooks/useAccountDeletion';

type AccountDeletion = ReturnType<typeof useAccountDeletion>;

export const AccountDeletionContext = createContext<AccountDeletion | undefined>(undefined);

export const useAccountDeletionContext = (): AccountDeletion => {
  const value = useContext(AccountDeletionContext);
  if (!value) throw new Error('Only the screens of a deletion know how far it is');
  return value;
};
