import type { ClassificationPatch, TransactionRecord } from '@/contract/records/transactions';
import { groupPatches } from '@/services/transactions/groupedPatches';

const valuesOf = (row: TransactionRecord): ClassificationPatch => ({
  classification_status: row.classification_status,
  state: row.state,
  bucket: row.bucket,
  irs_category: row.irs_category ?? null,
  txn_category: row.txn_category ?? null,
  // Deposits have neither a detail nor shares.
  ...(!row.isDeposit && {
    l2: row.l2 ?? null,
    biz_usage_pct: row.biz_usage_pct ?? null,
    interest_pct: row.interest_pct ?? null,
  }),
});

/** Brings rows back to what they were: one change for all that had the same values. */
export const getUndoPatches = (rows: readonly TransactionRecord[]) =>
  groupPatches(rows.map((row) => [row.id, valuesOf(row)]));
