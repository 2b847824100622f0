import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

/** Looked up by every drawn row, worked out once for each state of the list. */
export const rowsById = oncePer(
  (rows: readonly TransactionRecord[]): ReadonlyMap<TransactionId, TransactionRecord> =>
    new Map(rows.map((row) => [row.id, row])),
);
