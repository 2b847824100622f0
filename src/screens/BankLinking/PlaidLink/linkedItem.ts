/*
 * Shapes a finished link for the server and finds our accounts by the aggregator's ids. Outside
 * mortgages account_filter is left out altogether.
 */
import type { LinkedItemDetails } from '@/contract/records/banks';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { BankLinkSuccess } from '@/platform/bankLink';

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

/** The aggregator's ids are texts, ours are numbers. */
export const accountsWithIds = (
  accounts: readonly LinkedAccount[],
  ids: readonly (string | number)[],
): LinkedAccount[] => {
  // Both sides are compared as text, so 42 matches '42'. The order of accounts is kept, and
  // unknown ids are skipped.
  const wanted = new Set(ids.map(String));
  return accounts.filter(({ id }) => wanted.has(String(id)));
};
