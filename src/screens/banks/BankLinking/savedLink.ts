import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { isAnyPending } from '@/services/actions/pendingAccounts';
import {
  getConnectedAccountInfo,
  getPendingAccounts,
  postPlaidDetails,
  relinkMultiplePlaidAccounts,
} from '@/services/api/accounts';
import { makeSure } from '@/services/api/makeSure';
import { getState } from '@/store/storeRef';

const isOffered = (id: PendingAccount['id']) =>
  getState().pendingAccountInfo.new_accounts.some((account) => account.id === id);

/** Once a bank is linked, its accounts wait to be chosen. */
export const addLinkedItem = (
  ...link: Parameters<typeof postPlaidDetails>
): Promise<PendingAccountInfo> =>
  makeSure(postPlaidDetails(...link), async () => {
    const { data } = await getPendingAccounts();
    const bank = link[0]?.institution?.institution_id;
    // Of some links the app does not know to which bank they lead.
    const isOfLink = bank
      ? data.institution.institution_id === bank
      : data.new_accounts.some(({ id }) => !isOffered(id));
    return isOfLink && isAnyPending(data) ? { data } : undefined;
  });

/** Once a login is renewed, the list has its accounts as linked. */
export const bringBack = (accounts: LinkedAccount[]): Promise<LinkedAccount[]> =>
  makeSure(relinkMultiplePlaidAccounts(accounts[0].plaid_item_id, accounts), async () => {
    const { data } = await getConnectedAccountInfo();
    const back = data.filter(
      ({ id, unlinked, auth_refresh_needed }) =>
        !unlinked && !auth_refresh_needed && accounts.some((one) => one.id === id),
    );
    return back.length === accounts.length ? { data: back } : undefined;
  });
