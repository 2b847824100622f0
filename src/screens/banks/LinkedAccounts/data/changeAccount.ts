import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { getConnectedAccountInfo } from '@/services/api/accounts';
import { makeSure } from '@/services/api/makeSure';

/** Should the answer be lost, the account itself shows whether it was changed, and stands in for it. */
export const changeAccount = <Data>(
  request: Promise<{ data: Data }>,
  id: LinkedAccount['id'],
  isDone: (account?: LinkedAccount) => boolean,
) =>
  makeSure(request, async () => {
    const { data } = await getConnectedAccountInfo();
    const account = data.find((one) => one.id === id);
    return isDone(account) ? { data: account } : undefined;
  });
