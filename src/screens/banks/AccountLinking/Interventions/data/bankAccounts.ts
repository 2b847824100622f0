import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { areAllAccountsInactive, getActiveAccounts } from '@/services/actions/accounts';

const accountsAt = (accounts: LinkedAccount[], institutionId: string) =>
  accounts.filter(({ plaid_institution }) => plaid_institution.institution_id === institutionId);

/** The accounts of a bank whose login has to be renewed. */
export const getExpiredAccounts = (accounts: LinkedAccount[], institutionId: string) => {
  const ofBank = accountsAt(accounts, institutionId);
  const kept = areAllAccountsInactive(ofBank) ? ofBank : getActiveAccounts(ofBank);
  return kept.filter(({ auth_refresh_needed }) => auth_refresh_needed);
};

/** One login is renewed at a time: the first that the backend named, if it is among them. */
export const getAccountsToRelink = (expired: LinkedAccount[], [itemId]: readonly number[]) => {
  const named = expired.filter(({ plaid_item_id }) => plaid_item_id === itemId);
  return named.length > 0 ? named : expired;
};

/** The accounts of a bank whose login still works. */
export const getKnownAccounts = (accounts: LinkedAccount[], institutionId: string) => {
  const known = accountsAt(getActiveAccounts(accounts), institutionId).filter(
    ({ auth_refresh_needed }) => !auth_refresh_needed,
  );
  return {
    plaidInstitution: known[0]?.plaid_institution,
    linkedAccounts: known.filter(({ unlinked }) => !unlinked),
    unlinkedAccounts: known.filter(({ unlinked }) => unlinked),
  };
};

/** The accounts by login, the oldest first: whole numbers as keys are always read in order. */
export const getMultipleItemAccountsGroup = (accounts: LinkedAccount[]) => {
  const groups: Record<string, LinkedAccount[]> = {};
  for (const account of accounts) {
    groups[account.plaid_item_id] ??= [];
    groups[account.plaid_item_id].push(account);
  }
  return groups;
};

export const doesAccountsContainsMultipleItems = (accounts: LinkedAccount[]) =>
  new Set(accounts.map(({ plaid_item_id }) => plaid_item_id)).size > 1;
