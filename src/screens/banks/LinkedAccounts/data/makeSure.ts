import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { getConnectedAccountInfo } from '@/services/api/accounts';
import type { ApiError } from '@/services/api/http';
import { isAnswerLost } from '@/services/api/lostConnection';

/**
 * Without an answer the backend may have done what was asked: then the account shows it, and stands
 * in for the answer.
 */
export const makeSure = async <Data>(
  request: Promise<{ data: Data }>,
  id: LinkedAccount['id'],
  isDone: (account?: LinkedAccount) => boolean,
): Promise<Data | LinkedAccount | undefined> => {
  try {
    return (await request).data;
  } catch (error) {
    if (!isAnswerLost(error as ApiError)) throw error;
    const { data } = await getConnectedAccountInfo();
    const account = data.find((one) => one.id === id);
    if (!isDone(account)) throw error;
    return account;
  }
};
