import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { DEPOSITS_UPDATED, EXPENSES_UPDATED, TRANSACTIONS_PUT_BACK } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import type { StoredChange, TransactionChange } from './unsavedChanges';
import { withoutChange } from './withoutChange';

/**
 * A change shows at once and is saved afterwards. Until the backend has answered, and while a
 * list is on its way that may be older than the change, the change is kept here: to be taken back
 * when it is refused, and to be made again over such a list.
 */
export type Entry = {
  session: number;
  /** The moment of the backend's answer; none while it is awaited. */
  savedAt?: number;
  redo: () => void;
};

export type Change = Omit<StoredChange, 'madeAt'>;

export type Edit = Entry & {
  /** By which its undo finds it. */
  number: number;
  change: Change;
  madeAt: number;
  /** The records as they were right before the change. */
  before: Map<TransactionId, TransactionRecord>;
  /** The parts that a split expense loses when it becomes an ordinary one again. */
  parts: TransactionRecord[];
  /** Left by a closed tab or an ended session, and still to be sent. */
  isLeftOver?: boolean;
  /** Why the category was not saved that it builds on. */
  refusal?: unknown;
};

export const isEdit = (entry: Entry): entry is Edit => 'change' in entry;

const rowsOf = ({ kind, appYear, ids, patch }: TransactionChange): TransactionRecord[] => {
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } =
    getState().transactionsData;
  if (kind === 'deposit') {
    const deposits = allYearsDeposits[appYear] ?? {};
    return ids.filter((id) => Object.hasOwn(deposits, id)).map((id) => deposits[id]);
  }
  const named = new Set(ids);
  const isNamed = ({ id }: TransactionRecord) => named.has(id);
  const rows = (allYearsExpenses[appYear] ?? []).filter(isNamed);
  if (!patch.child_expense_ids) return rows;
  return [...(allYearsParentExpenses[appYear] ?? []).filter(isNamed), ...rows];
};

const partsOf = ({ appYear, patch }: TransactionChange, rows: TransactionRecord[]) => {
  if (!patch.child_expense_ids) return [];
  const parts = new Set(rows.flatMap((row) => row.child_expense_ids ?? []));
  const expenses = getState().transactionsData.allYearsExpenses[appYear] ?? [];
  return expenses.filter(({ id }) => parts.has(id));
};

/** Shows the change, and notes what it goes over. */
export const write = (edit: Edit) => {
  const { kind, ids, patch, appYear } = edit.change;
  const rows = rowsOf(edit.change);
  edit.before = new Map(rows.map((row) => [row.id, row]));
  edit.parts = partsOf(edit.change, rows);
  const type = kind === 'deposit' ? DEPOSITS_UPDATED : EXPENSES_UPDATED;
  dispatch({ type, ids, updatedData: patch, appYear });
};

const putSplitBack = ({ change, parts }: Edit, record: TransactionRecord) => {
  const fields = Object.keys(change.patch) as (keyof TransactionRecord)[];
  dispatch({
    type: EXPENSES_UPDATED,
    ids: [record.id],
    updatedData: {
      ...Object.fromEntries(fields.map((field) => [field, record[field]])),
      child_expense_ids: record.child_expense_ids ?? [],
    },
    appYear: change.appYear,
    newExpenses: parts,
  });
};

/** Takes a change out of the store, below those that were made since. */
export const takeBack = (refused: Edit, since: readonly Entry[]) => {
  const { patch, appYear, kind } = refused.change;
  const laterEdits = since.filter(isEdit);
  const records = rowsOf(refused.change).flatMap((row) => {
    const before = refused.before.get(row.id);
    if (!before) return [];
    const laterPatches: ClassificationPatch[] = [];
    for (const later of laterEdits) {
      const seen = later.before.get(row.id);
      if (!seen || later.change.kind !== kind) continue;
      // Should the later change be refused too, it must not bring this one back.
      later.before.set(row.id, withoutChange(seen, { before, patch }, laterPatches));
      laterPatches.push(later.change.patch);
    }
    return [withoutChange(row, { before, patch }, laterPatches)];
  });
  if (records.length === 0) return;
  if (patch.child_expense_ids) putSplitBack(refused, records[0]);
  else dispatch({ type: TRANSACTIONS_PUT_BACK, records, appYear });
};
