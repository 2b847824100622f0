import type { LinkedItemDetails } from '@/contract/records/banks';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { isAnyPending } from '@/services/actions/pendingAccounts';
import {
  getConnectedAccountInfo,
  getPendingAccounts,
  postPlaidDetails,
  relinkMultiplePlaidAccounts,
} from '@/services/api/accounts';
import type { ApiError } from '@/services/api/http';
import { isAnswerLost } from '@/services/api/lostConnection';

/** Without an answer the bank may be linked all the same: then its accounts wait to be chosen. */
export const addLinkedItem = async (details: LinkedItemDetails): Promise<PendingAccountInfo> => {
  try {
    return (await postPlaidDetails(details)).data;
  } catch (error) {
    if (!isAnswerLost(error as ApiError)) throw error;
    const { data } = await getPendingAccounts();
    const isSameBank = data.institution.institution_id === details.institution.institution_id;
    if (!isSameBank || !isAnyPending(data)) throw error;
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
