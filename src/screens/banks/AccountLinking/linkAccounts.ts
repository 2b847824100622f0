import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import {
  addMultiplePlaidAccounts,
  deleteCard,
  getConnectedAccountInfo,
  unlinkAccount,
} from '@/services/api/accounts';
import { makeSure } from '@/services/api/makeSure';
import { getState } from '@/store/storeRef';

/** Sent without an answer, so that the backend may have linked them. */
const uncertain = new Set<number>();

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
  const data = await makeSure(addMultiplePlaidAccounts(accounts), async () => {
    for (const { id } of accounts) uncertain.add(id);
    const linked = await findSame(accounts);
    return linked && { data: { accounts: linked } };
  });
  return data.accounts;
};

/**
 * Gives what unlinks those that are offered now and not chosen, but that an earlier try has linked
 * after all. What was offered by an earlier link, and left then, is no longer to be decided here.
 */
export const prepareUnlinking = (chosen: readonly PendingAccount[]) => {
  const { new_accounts, unlinked_accounts } = getState().pendingAccountInfo;
  const isDropped = ({ id }: PendingAccount) =>
    uncertain.has(id) && !chosen.some((one) => one.id === id);
  const dropped = [...new_accounts, ...unlinked_accounts].filter(isDropped).map(({ id }) => id);
  return async () => {
    for (const { id } of dropped.length > 0 ? await findLinked(dropped) : []) {
      await unlinkAccount(id, { unlink_reason: '' });
      // New ones have no past to keep.
      if (new_accounts.some((one) => one.id === id)) await deleteCard(id);
    }
    uncertain.clear();
  };
};

/** Links these accounts for good, and no others of the same link. */
export const linkAccounts = async (accounts: PendingAccount[]): Promise<LinkedAccount[]> => {
  const unlinkOthers = prepareUnlinking(accounts);
  const arrived = uncertain.size > 0 ? await findSame(accounts) : undefined;
  const linked = arrived ?? (await post(accounts));
  await unlinkOthers();
  return linked;
};
