import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { getTransactions } from '@/services/api/transactions';
import { notify } from '@/services/notices';
import { transformTxnIfIncome } from './records';
import { type Decision, readSavedDecisions } from './savedDecisions';
import type { LeftChange, StoredChange } from './unsavedChanges';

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

/**
 * Whether the change is still the person's last word. Of what other devices have decided nobody knows
 * when it was.
 */
const compare = (
  record: TransactionRecord,
  { patch, before, madeAt }: LeftChange,
  decisions: readonly Decision[],
): 'newest' | 'outdated' | 'unknown' => {
  const written = before?.[record.id];
  const isDecided = written && record.last_modified_by === 'EU';
  const own = decisions.filter(({ ids }) => ids.includes(record.id));
  const results = fieldsOf(patch).map((field) => {
    const value = record[field];
    const saved = own.filter((one) => Object.hasOwn(one.patch, field));
    if (saved.some((one) => one.madeAt > madeAt)) return 'outdated';
    const known = [written, patch, saved[0]?.patch];
    const isKnown = known.some((values) => values && isSame(values[field], value));
    return isKnown || !isDecided ? 'newest' : 'unknown';
  });
  if (results.includes('outdated')) return 'outdated';
  return results.includes('unknown') ? 'unknown' : 'newest';
};

/** Of changes that wait since an earlier session, what must not give way to a newer decision. */
export const compareLeft = async (changes: readonly LeftChange[]) => {
  const years = [...new Set(changes.map(({ appYear }) => appYear))];
  const lists = await Promise.all(years.map((year) => getTransactions({ year })));
  const records = new Map(
    lists.flatMap(({ data }) => data.map((one) => [one.id, transformTxnIfIncome(one)] as const)),
  );
  const decisions = await readSavedDecisions();
  const decidedElsewhere = new Set<TransactionRecord>();
  const open = changes.flatMap((change) => {
    const { madeAt, patch } = change;
    const ids = change.ids.filter((id) => {
      const record = records.get(id);
      if (!record) return false;
      const result = compare(record, change, decisions);
      if (result === 'unknown') decidedElsewhere.add(record);
      if (result === 'newest') records.set(id, { ...record, ...patch });
      return result === 'newest';
    });
    decisions.unshift({ madeAt, ids, patch });
    return ids.length > 0 ? [{ ...change, ids }] : [];
  });
  return { open, decidedElsewhere: [...decidedElsewhere] };
};

/** For who has decided one thing here and another one there, nobody knows in which order. */
export const tellOfDecisionsElsewhere = ([first, ...others]: readonly TransactionRecord[]) => {
  if (!first) return;
  const names = `${first.merchant_name}${others.length > 0 ? ` and ${others.length} more` : ''}`;
  const [were, them] = others.length > 0 ? ['were', 'them'] : ['was', 'it'];
  notify({
    message: `${names} ${were} decided differently on another device. Please check ${them}.`,
    isLasting: true,
  });
};
