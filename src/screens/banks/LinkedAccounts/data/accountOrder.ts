import type { LinkedAccount } from '@/contract/records/linkedAccount';

/** Its place in the list: those that need the user come first. */
const groupOf = (account: LinkedAccount) => {
  const { auth_refresh_needed, historical_txns_synced, is_user_onboarding_complete } = account;
  if (auth_refresh_needed === true) return 0;
  if (auth_refresh_needed !== false) return undefined;
  if (historical_txns_synced === false) return 2;
  if (historical_txns_synced !== true) return undefined;
  if (is_user_onboarding_complete === false) return 1;
  return is_user_onboarding_complete === true ? 3 : undefined;
};

/** Accounts whose flags the backend has not set yet are left out. */
export const inDisplayOrder = (accounts: LinkedAccount[]) => {
  const groups: LinkedAccount[][] = [[], [], [], []];
  for (const account of accounts) {
    const group = groupOf(account);
    if (group !== undefined) groups[group].push(account);
  }
  return groups.flat();
};
