import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

/** The deposits that get the category: the accepted ones, or all of the merchant's. */
export const incomeCategoryTargetIds = (
  depositIds: TransactionId[],
  deposits: readonly TransactionRecord[],
  isForAll: boolean,
): TransactionId[] => {
  const accepted = isForAll && deposits.find(({ id }) => id === depositIds[0]);
  if (!accepted) return depositIds;
  return deposits
    .filter(({ merchant_name }) => merchant_name === accepted.merchant_name)
    .map(({ id }) => id);
};
