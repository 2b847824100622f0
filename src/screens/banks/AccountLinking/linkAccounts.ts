import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import {
  addMultiplePlaidAccounts,
  deleteCard,
  getConnectedAccountInfo,
  unlinkAccount,
} from '@/services/api/accounts';
import type { ApiError } from '@/services/api/http';
import { isAnswerLost } from '@/services/api/lostConnection';
import { getState } from '@/store/storeRef';

/** Sent without an answer, so that the backend may have linked them. New ones have no past to keep. */
const uncertain = new Map<number, { isNew: boolean }>();

const findLinked = async (ids: readonly number[]) => {
  const { data } = await getConnectedAccountInfo();
  return data.filter(({ id, unlinked }) => !unlinked && ids.includes(id));
};

/** All of them as they are linked, unless one is missing or used otherwise. */
const findSame = async (accounts: readonly PendingAccount[]) => {
  const linked = await findLinked(accounts.map(({ id }) => id));
  const isLinked = ({ id, card_usage_type }: PendingAccount) =>
    linked.some((one) => one.id === id && one.card_usage_type === card_usage_type);
  return accounts.every(isLinked) ? linked : undefined;
};

const post = async (accounts: PendingAccount[]) => {
  try {
    return (await addMultiplePlaidAccounts(accounts)).data.accounts;
  } catch (error) {
    if (!isAnswerLost(error as ApiError)) throw error;
    const { new_accounts } = getState().pendingAccountInfo;
    for (const { id } of accounts)
      uncertain.set(id, { isNew: new_accounts.some((one) => one.id === id) });
    const linked = await findSame(accounts);
    if (!linked) throw error;
    return linked;
  }
};

/** Of what an earlier try has linked after all, only what is chosen now stays. */
export const keepOnly = async (chosen: readonly PendingAccount[]) => {
  const dropped = [...uncertain.keys()].filter((id) => !chosen.some((one) => one.id === id));
  for (const { id } of dropped.length > 0 ? await findLinked(dropped) : []) {
    await unlinkAccount(id, { unlink_reason: '' });
    if (uncertain.get(id)?.isNew) await deleteCard(id);
  }
  uncertain.clear();
};

/** Links these accounts for good, and no others of the same link. */
export const linkAccounts = async (accounts: PendingAccount[]): Promise<LinkedAccount[]> => {
  const arrived = uncertain.size > 0 ? await findSame(accounts) : undefined;
  const linked = arrived ?? (await post(accounts));
  await keepOnly(accounts);
  return linked;
};
