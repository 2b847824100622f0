import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { isAnyPending } from '@/services/actions/pendingAccounts';
import {
  getConnectedAccountInfo,
  getPendingAccounts,
  postPlaidDetails,
  relinkMultiplePlaidAccounts,
} from '@/services/api/accounts';
import type { ApiError } from '@/services/api/http';
import { isAnswerLost } from '@/services/api/lostConnection';
import { getState } from '@/store/storeRef';

const isOffered = (id: PendingAccount['id']) =>
  getState().pendingAccountInfo.new_accounts.some((account) => account.id === id);

/** Without an answer the bank may be linked all the same: then its accounts wait to be chosen. */
export const addLinkedItem = async (
  ...link: Parameters<typeof postPlaidDetails>
): Promise<PendingAccountInfo> => {
  try {
    return (await postPlaidDetails(...link)).data;
  } catch (error) {
    if (!isAnswerLost(error as ApiError)) throw error;
    const { data } = await getPendingAccounts();
    const bank = link[0]?.institution?.institution_id;
    // Of some links the app does not know to which bank they lead.
    const isOfLink = bank
      ? data.institution.institution_id === bank
      : data.new_accounts.some(({ id }) => !isOffered(id));
    if (!isOfLink || !isAnyPending(data)) throw error;
    return data;
  }
};

/** Without an answer they may be back all the same: then the list has them as linked. */
export const bringBack = async (accounts: LinkedAccount[]): Promise<LinkedAccount[]> => {
  try {
    return (await relinkMultiplePlaidAccounts(accounts[0].plaid_item_id, accounts)).data;
  } catch (error) {
    if (!isAnswerLost(error as ApiError)) throw error;
    const { data } = await getConnectedAccountInfo();
    const back = data.filter(
      ({ id, unlinked, auth_refresh_needed }) =>
        !unlinked && !auth_refresh_needed && accounts.some((one) => one.id === id),
    );
    if (back.length < accounts.length) throw error;
    return back;
  }
};
