import { BUCKET, type Bucket, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';
import { groupByMerchant } from '@/shared/TransactionList/groups';

export type DepositsById = Record<TransactionId, TransactionRecord>;

export type IncomeQueue = {
  /** Every deposit that is still to be decided, in the order of the lists. */
  sorted: TransactionRecord[];
  /** The same deposits in the order of the cards; no group is empty. */
  groups: TransactionRecord[][];
};

export const isPendingIn = (bucket: Bucket) => (deposit: TransactionRecord) =>
  deposit.classification_status === CLASSIFICATION_STATUS.POSSIBLE_INCOME &&
  deposit.bucket === bucket;

const byMerchant = (deposits: TransactionRecord[]) =>
  [...groupByMerchant(deposits).values()].map(({ rows }) => rows);

const compareNames = (one: TransactionRecord, other: TransactionRecord) => {
  if (one.merchant_name === other.merchant_name) return 0;
  return one.merchant_name < other.merchant_name ? -1 : 1;
};

/** `order` holds the groups of the normal pile as the backend wants them reviewed. */
export const buildIncomeQueue = (
  deposits: DepositsById,
  bucket: Bucket,
  order: readonly TransactionId[][] = [],
): IncomeQueue => {
  // Their keys are numbers, so they come in ascending order.
  const pending = Object.values(deposits).filter(isPendingIn(bucket));
  if (bucket !== BUCKET.NORMAL)
    return { sorted: [...pending].sort(compareNames), groups: byMerchant(pending) };

  const left = new Map(pending.map((deposit) => [deposit.id, deposit]));
  const take = (id: TransactionId) => {
    const deposit = left.get(id);
    left.delete(id);
    return deposit ?? [];
  };
  const ordered = order.map((ids) => ids.flatMap(take)).filter((group) => group.length > 0);
  // The order is older than what came back from the later pile since.
  const groups = [...ordered, ...byMerchant([...left.values()])];
  return { sorted: groups.flat(), groups };
};

export const incomeTotal = oncePer((deposits: DepositsById) =>
  Object.values(deposits)
    .filter(({ classification_status }) => classification_status === CLASSIFICATION_STATUS.INCOME)
    .reduce((sum, { tax_deductible_amount }) => sum + tax_deductible_amount, 0),
);
