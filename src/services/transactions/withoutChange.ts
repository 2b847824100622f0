import type { ClassificationPatch, TransactionRecord } from '@/contract/records/transactions';
import { calcTaxDeductibleAmount } from '@/contract/shares';

type Field = keyof ClassificationPatch;

const AMOUNT_FIELDS = ['current_amount', 'biz_usage_pct', 'interest_pct'] as const;

/**
 * The record as it would be without one of its changes. What has been overwritten since stays:
 * by the later patches, or by anything else that left another value than the change wrote.
 */
export const withoutChange = (
  record: TransactionRecord,
  change: { before: TransactionRecord; patch: ClassificationPatch },
  laterPatches: readonly ClassificationPatch[],
): TransactionRecord => {
  const { before, patch } = change;
  const restored: Record<string, unknown> & TransactionRecord = { ...record };
  for (const field of Object.keys(patch) as Field[]) {
    const isOverwritten = laterPatches.some((later) => Object.hasOwn(later, field));
    if (!isOverwritten && record[field] === patch[field]) restored[field as string] = before[field];
  }
  if (laterPatches.length === 0) restored.last_modified_by = before.last_modified_by;
  restored.tax_deductible_amount = AMOUNT_FIELDS.every((field) => restored[field] === before[field])
    ? before.tax_deductible_amount
    : calcTaxDeductibleAmount(restored);
  return restored;
};
