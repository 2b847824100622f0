/*
 * Counts the known accounts of each institution by state, and reads those counts to tell whether a
 * new login would meet accounts linked before. The map that getAllInstitutionAccountsCount builds
 * is the input of accountsAtRisk.
 */
import { PLAID_INSTITUTION_IDS } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { InstitutionAccountsCount } from '../types';

export type InstitutionCounts = ReadonlyMap<string, InstitutionAccountsCount>;

export const getAllInstitutionAccountsCount = (
  accounts: readonly LinkedAccount[],
): InstitutionCounts => {
  const counts = new Map<string, InstitutionAccountsCount>();
  for (const { plaid_institution, unlinked, auth_refresh_needed } of accounts) {
    const id = plaid_institution.institution_id;
    const known = counts.get(id);
    // Number turns a flag into 0 or 1. An account that is both unlinked and due for a refresh adds
    // to the first two totals, so one such account gives 1, 1 and 0.
    counts.set(id, {
      totalUnlinkedAccounts: (known?.totalUnlinkedAccounts ?? 0) + Number(unlinked),
      totalExpiredAccounts: (known?.totalExpiredAccounts ?? 0) + Number(auth_refresh_needed),
      totalNormalAccounts:
        (known?.totalNormalAccounts ?? 0) + Number(!unlinked && !auth_refresh_needed),
    });
  }
  return counts;
};

const BANKS_WITH_OWN_LOGIN_PAGE: readonly string[] = [
  PLAID_INSTITUTION_IDS.CHASE,
  PLAID_INSTITUTION_IDS.CHARLES_SCHWAB,
];

/**
 * At these banks a second login can cut off the accounts linked before. Tells which kind of known
 * account stands in the way of a new link.
 */
export const accountsAtRisk = (
  institutionId: string,
  counts: InstitutionCounts,
): 'unlinked' | 'expired' | 'normal' | undefined => {
  const known = counts.get(institutionId);
  if (!known || !BANKS_WITH_OWN_LOGIN_PAGE.includes(institutionId)) return undefined;
  // The order ranks the states: 1 unlinked and 3 normal accounts give 'unlinked'.
  if (known.totalUnlinkedAccounts > 0) return 'unlinked';
  if (known.totalExpiredAccounts > 0) return 'expired';
  return known.totalNormalAccounts > 0 ? 'normal' : undefined;
};
