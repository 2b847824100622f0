/*
 * Finds an account in the store by its id, or gives undefined if none matches.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { RootState } from '@/store/rootState';

export const findAccount =
  (accountId: LinkedAccount['id']) =>
  ({ plaidAccountInfo }: Pick<RootState, 'plaidAccountInfo'>) =>
    plaidAccountInfo.plaidAccounts.find(({ id }) => id === accountId);
