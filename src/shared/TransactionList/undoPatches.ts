import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';

const valuesOf = (row: TransactionRecord): ClassificationPatch => ({
  classification_status: row.classification_status,
  state: row.state,
  bucket: row.bucket,
  irs_category: row.irs_category ?? null,
  txn_category: row.txn_category ?? null,
  // Deposits have neither a detail nor a business share.
  ...(!row.isDeposit && { l2: row.l2 ?? null, biz_usage_pct: row.biz_usage_pct ?? null }),
});

/** Brings rows back to what they were: one change for all that had the same values. */
export const getUndoPatches = (rows: readonly TransactionRecord[]) => {
  const changes = new Map<string, { ids: TransactionId[]; patch: ClassificationPatch }>();
  for (const row of rows) {
    const patch = valuesOf(row);
    const key = JSON.stringify(patch);
    const change = changes.get(key);
    if (change) change.ids.push(row.id);
    else changes.set(key, { ids: [row.id], patch });
  }
  return [...changes.values()];
};
