import { createTurns } from '@/constants/helpers/turns';
import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';
import { getItemFromKeyValueStore, setItemToKeyValueStore } from '@/services/storage/keyValueStore';
import { getState } from '@/store/storeRef';

export type TransactionChange = {
  kind: 'expense' | 'deposit';
  appYear: number;
  ids: TransactionId[];
  patch: ClassificationPatch;
};

/** Stays on the device when a session ends by itself, so each change names whose it is. */
type StoredChange = TransactionChange & { userId?: string };

export const UNSAVED_CHANGES_KEY = 'unsavedTransactionChanges';
const writes = createTurns();

const userId = () => getState().profile.id ?? undefined;

export const storeUnsavedChanges = (changes: readonly TransactionChange[]) => {
  const owner = userId();
  const stored: StoredChange[] = changes.map((change) => ({ ...change, userId: owner }));
  void writes.inTurn(() => setItemToKeyValueStore(UNSAVED_CHANGES_KEY, stored));
};

/** What is stored may be damaged, or from a version that wrote it in another form. */
const isChange = (entry: Partial<StoredChange> | null): entry is StoredChange =>
  (entry?.kind === 'expense' || entry?.kind === 'deposit') &&
  Number.isInteger(entry.appYear) &&
  Array.isArray(entry.ids) &&
  typeof entry.patch === 'object' &&
  entry.patch !== null;

/** Those of the person who is signed in. */
export const readUnsavedChanges = async (): Promise<TransactionChange[]> => {
  const stored: unknown = await getItemFromKeyValueStore(UNSAVED_CHANGES_KEY);
  if (!Array.isArray(stored)) return [];
  return stored
    .filter(isChange)
    .filter((change) => change.userId === undefined || change.userId === userId())
    .map(({ userId: _, ...change }) => change);
};
