/*
 * Turns a flat list of transactions into merchant groups, and these into the flat entries that one
 * virtual list can draw. Entries hold names and ids, not records, so a changed record leaves its
 * entry the same. Keys tell which entry is which, and isSameEntry also compares what a group's
 * header shows.
 */
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

export type MerchantGroup = {
  name: string;
  rows: TransactionRecord[];
  ids: TransactionId[];
  isExiting: boolean;
};

/** Merchants in the order in which they first occur; a name may be any text, even a number. */
export const groupByMerchant = oncePer((rows: readonly TransactionRecord[]) => {
  // A Map keeps the order of insertion even for names like "7", which a plain object would move to
  // the front.
  const groups = new Map<string, MerchantGroup>();
  for (const row of rows) {
    const name = row.merchant_name;
    let group = groups.get(name);
    if (!group) {
      group = { name, rows: [], ids: [], isExiting: false };
      groups.set(name, group);
    }
    group.rows.push(row);
    group.ids.push(row.id);
    // One leaving row marks its whole group.
    if (row.isExiting) group.isExiting = true;
  }
  return groups;
});

export type GroupEntry =
  | { kind: 'group'; name: string; isOpen: boolean; isFirst: boolean }
  | { kind: 'suggestion'; name: string }
  | { kind: 'row'; id: TransactionId };

/** Open groups are followed by their rows, all in one list, so that long groups scroll well too. */
export const getGroupEntries = (
  groups: ReadonlyMap<string, MerchantGroup>,
  openGroups: ReadonlySet<string>,
  showSuggestion: boolean,
): GroupEntry[] => {
  const entries: GroupEntry[] = [];
  for (const { name, ids } of groups.values()) {
    const isOpen = openGroups.has(name);
    entries.push({ kind: 'group', name, isOpen, isFirst: entries.length === 0 });
    if (!isOpen) continue;
    if (showSuggestion) entries.push({ kind: 'suggestion', name });
    for (const id of ids) entries.push({ kind: 'row', id });
  }
  return entries;
};

/**
 * The kind in front keeps a merchant called "7" apart from the row with id 7.
 */
export const keyOfEntry = (entry: GroupEntry) =>
  entry.kind === 'row' ? `row ${entry.id}` : `${entry.kind} ${entry.name}`;

export const isSameEntry = (one: GroupEntry, other: GroupEntry) => {
  if (keyOfEntry(one) !== keyOfEntry(other)) return false;
  // Equal keys mean equal kinds, and only a group has more than its key to compare.
  if (one.kind !== 'group' || other.kind !== 'group') return true;
  return one.isOpen === other.isOpen && one.isFirst === other.isFirst;
};
