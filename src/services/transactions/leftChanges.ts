import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { getTransactions } from '@/services/api/transactions';
import { transformTxnIfIncome } from './records';
import type { StoredChange } from './unsavedChanges';

type Field = keyof ClassificationPatch;

const fieldsOf = (patch: ClassificationPatch) => Object.keys(patch) as Field[];

/** The change as it is stored, with what it wrote over. */
export const withValuesBefore = (edit: {
  change: StoredChange;
  madeAt: number;
  before: ReadonlyMap<TransactionId, TransactionRecord>;
}): StoredChange => {
  const fields = fieldsOf(edit.change.patch);
  const before = [...edit.before].map(([id, record]) => [
    id,
    Object.fromEntries(fields.map((field) => [field, record[field] ?? null])),
  ]);
  return {
    ...edit.change,
    madeAt: edit.madeAt,
    before: { ...edit.change.before, ...Object.fromEntries(before) },
  };
};

/** What is not set may be written in several ways. */
const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one || null) === JSON.stringify(other || null);

/** Whether nobody has decided otherwise since, in another tab or on another device. */
const isStillOpen = (record: TransactionRecord, { patch, before }: StoredChange) => {
  const written = before?.[record.id];
  if (!written || record.last_modified_by !== 'EU') return true;
  return fieldsOf(patch).every(
    (field) => isSame(record[field], written[field]) || isSame(record[field], patch[field]),
  );
};

/** Of changes that wait since an earlier session, what must not give way to a newer decision. */
export const stillOpen = async (changes: readonly StoredChange[]): Promise<StoredChange[]> => {
  const years = [...new Set(changes.map(({ appYear }) => appYear))];
  const lists = await Promise.all(years.map((year) => getTransactions({ year })));
  const records = new Map(
    lists.flatMap(({ data }) => data.map((one) => [one.id, transformTxnIfIncome(one)] as const)),
  );
  return changes.flatMap((change) => {
    const ids = change.ids.filter((id) => {
      const record = records.get(id);
      if (!record || !isStillOpen(record, change)) return false;
      records.set(id, { ...record, ...change.patch });
      return true;
    });
    return ids.length > 0 ? [{ ...change, ids }] : [];
  });
};
