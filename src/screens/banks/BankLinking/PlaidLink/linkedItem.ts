/*
 * Turns the result of a bank login into the app's own records: the details to post for a new link,
 * or the known accounts that a renewed login covers.
 */
import type { LinkedItemDetails } from '@/contract/records/banks';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { BankLinkSuccess } from '@/platform/bankLink';

/**
 * Spreading false adds no key, so account_filter is present only for mortgages.
 */
export const getPlaidDetails = (
  { publicToken, metadata }: BankLinkSuccess,
  isForMortgages: boolean,
): LinkedItemDetails => ({
  public_token: publicToken,
  accounts: metadata.accounts,
  institution: { institution_id: metadata.institution.id, name: metadata.institution.name },
  link_session_id: metadata.linkSessionId,
  ...(isForMortgages && { account_filter: 'mortgage' }),
});

/** What a renewed login brings back. A bank's accounts may come under the aggregator's own ids. */
export const accountsBroughtBack = (
  accounts: readonly LinkedAccount[],
  { institution, accounts: linked }: BankLinkSuccess['metadata'],
): LinkedAccount[] => {
  const ids = new Set(linked.map(({ id }) => id));
  // Known ids are compared as strings, so 9 matches '9'.
  const known = accounts.filter(({ id }) => ids.has(String(id)));
  // A single match by id settles it, and the masks are then ignored.
  if (known.length > 0) return known;
  // Different banks can share a mask, so the institution must match too. An account without a mask
  // is left out.
  const lastDigits = new Set(linked.map(({ mask }) => mask));
  return accounts.filter(
    ({ mask, plaid_institution }) =>
      mask && lastDigits.has(mask) && plaid_institution.institution_id === institution.id,
  );
};
