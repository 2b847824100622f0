import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

const compareNames = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** The transactions with these ids by the name of their merchant. */
export const getListedRows = (
  transactions: readonly TransactionRecord[],
  ids: readonly TransactionId[],
) => {
  const wanted = new Set(ids);
  return transactions
    .filter(({ id }) => wanted.has(id))
    .sort((one, other) => compareNames(one.merchant_name, other.merchant_name));
};
