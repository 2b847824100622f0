/*
 * Checks which deposits buildIncomeQueue keeps for a pile and in which order cards and lists get
 * them, comparing ids only.
 */
import type { Bucket } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { buildIncomeQueue } from './incomeQueue';

const deposit = (id: number, merchant_name: string, bucket: Bucket = 'NORMAL') =>
  ({ id, merchant_name, bucket, classification_status: 'PI' }) as TransactionRecord;

/**
 * Deposit 8 is already income, so it must not appear in any expected queue.
 */
const deposits = Object.fromEntries(
  [
    deposit(1, 'Zed'),
    deposit(2, 'Ann'),
    deposit(3, 'Zed'),
    deposit(4, 'Ann', 'LATER'),
    deposit(5, 'bob', 'LATER'),
    deposit(6, 'Cid', 'LATER'),
    deposit(7, 'bob', 'LATER'),
    { ...deposit(8, 'Ann'), classification_status: 'IN' as const },
  ].map((one) => [one.id, one]),
);

const idsOf = (group: TransactionRecord[]) => group.map(({ id }) => id);

// In the first row 8 is decided and 99 unknown, so [2, 8] shrinks to [2] and [99] disappears. In
// the last row the given order is ignored, and 'Cid' sorts before 'bob' because capitals compare
// lower.
test.each<[string, Bucket, number[][], number[][], number[]]>([
  ['the order of the backend', 'NORMAL', [[2, 8], [3, 1], [99]], [[2], [3, 1]], [2, 3, 1]],
  ['what stands in no group comes last', 'NORMAL', [[2]], [[2], [1, 3]], [2, 1, 3]],
  ['no order at all', 'NORMAL', [], [[1, 3], [2]], [1, 3, 2]],
  ['lists of the later pile go by name', 'LATER', [[5]], [[4], [5, 7], [6]], [4, 6, 5, 7]],
])('%s', (_, bucket, order, groups, sorted) => {
  const queue = buildIncomeQueue(deposits, bucket, order);
  expect(queue.groups.map(idsOf)).toEqual(groups);
  expect(idsOf(queue.sorted)).toEqual(sorted);
});
