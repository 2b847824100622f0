import type { LinkedItemDetails } from '@/contract/records/banks';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { isAnyPending } from '@/services/actions/pendingAccounts';
import { getPendingAccounts, postPlaidDetails } from '@/services/api/accounts';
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
