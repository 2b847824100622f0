/*
 * Finds the accounts whose login must be renewed, groups them by item, and requests one token per
 * item, all at the same time. The result goes to the callback as two lists in which equal
 * positions belong together.
 */
import { TXN_SOURCE, VM_DUMMY_INST_ID } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { captureSentryException } from '@/services/analytics/sinks';
import { genFinicityConnectFixUrl, getPlaidLinkToken } from '@/services/api/accounts';

/**
 * Accounts of this one institution are left out whatever their flags say.
 */
const needsRelink = (account: LinkedAccount) =>
  account.plaid_institution.institution_id !== VM_DUMMY_INST_ID &&
  (account.auth_refresh_needed || account.unlinked);

const requestToken = async ({ source, plaid_item_id }: LinkedAccount): Promise<string> => {
  if (source === TXN_SOURCE.FINICITY)
    return (await genFinicityConnectFixUrl(plaid_item_id)).data.link;
  const { data } = await getPlaidLinkToken({ item_id: plaid_item_id });
  return data.public_token ?? data.link_token;
};

/**
 * Asks once per item, since one login serves all its accounts. An item whose request fails is left
 * out: the others can still be linked again.
 */
export const fetchAndSetPublicToken = (
  accounts: LinkedAccount[],
  onTokens: (accountIds: number[], tokens: string[]) => void,
): Promise<void> => {
  // With accounts 1 and 2 on item 10 and account 3 on item 20, two requests go out and the
  // callback gets [1, 2, 3] and [a, a, b].
  const items = new Map<number, LinkedAccount[]>();
  for (const account of accounts.filter(needsRelink)) {
    const known = items.get(account.plaid_item_id);
    if (known) known.push(account);
    else items.set(account.plaid_item_id, [account]);
  }

  const load = async () => {
    const loaded = await Promise.all(
      [...items.values()].map(async (ofItem) => {
        // Caught per item, because a single rejection would make Promise.all drop the tokens of
        // the others.
        try {
          const token = await requestToken(ofItem[0]);
          return ofItem.map(({ id }) => ({ id, token }));
        } catch (error) {
          captureSentryException(error, 'FetchRelinkTokenFailed');
          return [];
        }
      }),
    );
    const found = loaded.flat();
    // Tells two empty results apart: if every request failed the callback is not called, but if no
    // account needed a token it gets two empty lists.
    if (found.length === 0 && items.size > 0) return;
    onTokens(
      found.map(({ id }) => id),
      found.map(({ token }) => token),
    );
  };
  return load();
};
