/*
 * Gathers transactions whose patches serialize alike, so that a caller can write each group as one
 * change.
 */
import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';

export type PatchGroup = { ids: TransactionId[]; patch: ClassificationPatch };

/** One change for all transactions that get the same values. */
export const groupPatches = (
  patches: readonly (readonly [TransactionId, ClassificationPatch])[],
): PatchGroup[] => {
  const groups = new Map<string, PatchGroup>();
  for (const [id, patch] of patches) {
    // Field order counts: equal values set in another order make a separate group.
    const key = JSON.stringify(patch);
    const group = groups.get(key);
    if (group) group.ids.push(id);
    else groups.set(key, { ids: [id], patch });
  }
  return [...groups.values()];
};
