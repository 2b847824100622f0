import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { purposeOf } from '@/contract/shares';
import { getTransactions } from '@/services/api/transactions';
import { notify } from '@/services/notices';
import { trimmed } from '@/services/submissions/sameContent';
import { groupPatches } from './groupedPatches';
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
}): LeftChange => {
  const fields = fieldsOf(edit.change.patch);
  const before = [...edit.before].map(([id, record]) => [
    id,
    Object.fromEntries(fields.map((field) => [field, record[field] ?? null])),
  ]);
  return {
    ...edit.change,
    madeAt: edit.madeAt,
    before: { ...Object.fromEntries(before), ...edit.change.before },
  };
};

/** What is not set may be written in several ways. */
const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(trimmed(one) || null) === JSON.stringify(trimmed(other) || null);

const OF_CATEGORY: readonly Field[] = ['l2', 'biz_usage_pct', 'interest_pct'];

/** A category brings its own detail and shares. */
const isReplaced = (field: Field, { patch }: Decision) =>
  Object.hasOwn(patch, field) || (patch.irs_category !== undefined && OF_CATEGORY.includes(field));

/** With the category or detail that it is sent with, the backend may keep a share of its own. */
const isShareSettled = (record: TransactionRecord, patch: ClassificationPatch) =>
  Boolean(patch.irs_category || patch.l2) &&
  patch.biz_usage_pct !== undefined &&
  purposeOf({ ...record, ...patch }) === purposeOf(record);

/**
 * What of the change is still the person's last word. Of what other devices have decided nobody knows
 * when it was.
 */
const compare = (
  record: TransactionRecord,
  { patch: made, before, madeAt }: LeftChange,
  decisions: readonly Decision[],
) => {
  // A share set by hand since builds on this one.
  const patch = isShareSettled(record, made)
    ? { ...made, biz_usage_pct: record.biz_usage_pct ?? null }
    : made;
  const written = before?.[record.id];
  // Nobody but a person splits an expense.
  const isDecided = record.last_modified_by === 'EU' || patch.child_expense_ids !== undefined;
  const own = decisions.filter(({ ids }) => ids.includes(record.id));
  const newer = own.filter((one) => one.madeAt > madeAt && !one.isUnanswered);
  const fields = fieldsOf(patch).filter((field) => !newer.some((one) => isReplaced(field, one)));
  const isKnown = (field: Field) => {
    const sent = own.filter((one) => Object.hasOwn(one.patch, field));
    const saved = sent.find((one) => !one.isUnanswered);
    const mayStand = sent.slice(0, saved && sent.indexOf(saved) + 1).map((one) => one.patch);
    return [written, patch, ...mayStand].some((one) => one && isSame(one[field], record[field]));
  };
  return {
    patch: Object.fromEntries(fields.map((field) => [field, patch[field]])),
    isDecidedElsewhere: written && isDecided && !fields.every(isKnown),
  };
};

/** Of changes that were left or wait, what must not give way to a newer decision, oldest first. */
export const compareLeft = async (changes: readonly LeftChange[]) => {
  const years = [...new Set(changes.map(({ appYear }) => appYear))];
  const lists = await Promise.all(years.map((year) => getTransactions({ year })));
  const records = new Map(
    lists.flatMap(({ data }) => data.map((one) => [one.id, transformTxnIfIncome(one)] as const)),
  );
  const decisions = await readSavedDecisions();
  const decidedElsewhere = new Set<TransactionRecord>();
  const open = [...changes]
    .sort((a, b) => a.madeAt - b.madeAt)
    .flatMap((change) => {
      const patches = change.ids.flatMap((id) => {
        const record = records.get(id);
        if (!record) return [];
        const { patch, isDecidedElsewhere } = compare(record, change, decisions);
        if (isDecidedElsewhere) decidedElsewhere.add(record);
        if (isDecidedElsewhere || fieldsOf(patch).length === 0) return [];
        records.set(id, { ...record, ...patch });
        return [[id, patch] as const];
      });
      const groups = groupPatches(patches);
      for (const group of groups) decisions.unshift({ madeAt: change.madeAt, ...group });
      return groups.map((group) => ({ ...change, ...group }));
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
