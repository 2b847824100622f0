import { createTurns } from '@/constants/helpers/turns';
import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';
import { isTabOpen, tabId } from '@/platform/otherTabs';
import { currentLogoutCount } from '@/services/api/logoutCount';
import {
  getItemFromKeyValueStore,
  getKeysOfKeyValueStore,
  removeItemFromKeyValueStore,
  setItemToKeyValueStore,
} from '@/services/storage/keyValueStore';
import { getState } from '@/store/storeRef';
import { hearOfDecisions } from './decisionTimes';
import { forgetSavedDecisions } from './savedDecisions';

export type TransactionChange = {
  kind: 'expense' | 'deposit';
  appYear: number;
  ids: TransactionId[];
  patch: ClassificationPatch;
};

export type StoredChange = TransactionChange & {
  /** Milliseconds since the epoch. */
  madeAt?: number;
  /** What the change wrote over, as far as the app knew it. */
  before?: Record<TransactionId, ClassificationPatch>;
  /** Earlier versions kept the changes of all in one list. */
  userId?: string;
};

export type LeftChange = StoredChange & { madeAt: number };

export const UNSAVED_CHANGES_KEY = 'unsavedTransactionChanges';

// Each person and each tab has a list: one for all would lose what the others wrote.
const listsOf = (userId: string) => `${UNSAVED_CHANGES_KEY}.${userId}.`;
const userId = () => getState().profile.id ?? '';
const ownList = () => `${listsOf(userId())}${tabId}.${currentLogoutCount()}`;

const { inTurn } = createTurns();
// Left there, a list is compared with what the backend has.
const remove = (list: string) => removeItemFromKeyValueStore(list).catch(() => undefined);

export const storeUnsavedChanges = (changes: readonly StoredChange[]) => {
  const list = ownList();
  return inTurn(() => (changes.length > 0 ? setItemToKeyValueStore(list, changes) : remove(list)));
};

/** What is stored may be damaged, or from a version that wrote it in another form. */
const isChange = (entry: Partial<StoredChange> | null): entry is StoredChange =>
  (entry?.kind === 'expense' || entry?.kind === 'deposit') &&
  Number.isInteger(entry.appYear) &&
  Array.isArray(entry.ids) &&
  typeof entry.patch === 'object' &&
  entry.patch !== null;

const readList = async (list: string): Promise<StoredChange[]> => {
  const stored: unknown = await getItemFromKeyValueStore(list);
  const changes = Array.isArray(stored) ? stored.filter(isChange) : [];
  hearOfDecisions(changes);
  return changes;
};

/** Nobody can have made a change later than now; the clock was set back since. */
const timeOf = ({ madeAt = 0 }: StoredChange) => (madeAt > Date.now() ? 0 : madeAt);

/** Longer than a change waits for its answer. */
const ABANDONED_AFTER_MS = 60_000;

const isLeft = async (list: string, changes: readonly StoredChange[]) => {
  const [, , tab, session] = list.split('.');
  if (tab === tabId) return session !== String(currentLogoutCount());
  const isOpen = await isTabOpen(tab);
  const newest = Math.max(...changes.map(timeOf));
  return isOpen === undefined ? Date.now() - newest > ABANDONED_AFTER_MS : !isOpen;
};

const readCommonList = async (person: string) => {
  const changes = await readList(UNSAVED_CHANGES_KEY);
  const isOwn = ({ userId: owner = person }: StoredChange) => owner === person;
  return { own: changes.filter(isOwn), others: changes.filter((change) => !isOwn(change)) };
};

const leaveInCommonList = (others: readonly StoredChange[]) =>
  others.length > 0
    ? setItemToKeyValueStore(UNSAVED_CHANGES_KEY, others)
    : remove(UNSAVED_CHANGES_KEY);

/** What closed tabs and ended sessions of this person have not saved. */
export const readLeftChanges = async () => {
  const { own: changes, others } = await readCommonList(userId());
  const lists: string[] = [];
  for (const list of await getKeysOfKeyValueStore(listsOf(userId()))) {
    const found = await readList(list);
    if (!(await isLeft(list, found))) continue;
    lists.push(list);
    changes.push(...found);
  }
  return {
    changes: changes.map((change): LeftChange => ({ madeAt: 0, ...change })),
    /** For who has taken them over. */
    forget: () =>
      inTurn(async () => {
        await Promise.all(lists.map(remove));
        await leaveInCommonList(others);
      }),
  };
};

/** How many changes of this person stand in the lists of other tabs, open or closed. */
export const countChangesElsewhere = async (): Promise<number> => {
  const own = ownList();
  const lists = await getKeysOfKeyValueStore(listsOf(userId()));
  const changes = await Promise.all(lists.filter((list) => list !== own).map(readList));
  return changes.flat().length + (await readCommonList(userId())).own.length;
};

/** For who leaves for good, or has been asked. */
export const forgetUnsavedChanges = () => {
  const person = userId();
  return inTurn(async () => {
    await forgetSavedDecisions(person);
    await Promise.all((await getKeysOfKeyValueStore(listsOf(person))).map(remove));
    await leaveInCommonList((await readCommonList(person)).others);
  });
};
