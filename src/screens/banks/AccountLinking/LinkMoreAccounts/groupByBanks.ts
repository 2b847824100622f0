import type { LinkedAccount } from '@/contract/records/linkedAccount';

/** The newest link comes first, and brings all accounts of its bank with it. */
export const groupByBanks = (accounts: LinkedAccount[]) => {
  const banks = new Map<string, LinkedAccount[]>();
  for (const account of [...accounts].sort((a, b) => b.plaid_item_id - a.plaid_item_id)) {
    const { name } = account.plaid_institution;
    banks.set(name, [...(banks.get(name) ?? []), account]);
  }
  return banks;
};
