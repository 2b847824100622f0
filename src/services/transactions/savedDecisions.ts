import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';
import {
  getItemFromKeyValueStore,
  removeItemFromKeyValueStore,
  setItemToKeyValueStore,
} from '@/services/storage/keyValueStore';
import { getState } from '@/store/storeRef';
import { hearOfDecisions } from './decisionTimes';

export type Decision = {
  madeAt: number;
  ids: TransactionId[];
  patch: ClassificationPatch;
  /** The person was told that it failed, but the backend may have it. */
  isUnanswered?: boolean;
};

export const SAVED_DECISIONS_KEY = 'savedTransactionDecisions';
const KEPT = 200;
/** A browser has little room, and what still waits to be saved needs it more. */
const KEPT_IDS = 5000;

/** What is stored may be damaged. */
const isDecision = (entry: Partial<Decision> | null): entry is Decision =>
  Number.isFinite(entry?.madeAt) && Array.isArray(entry?.ids) && entry.patch instanceof Object;

const keyOf = (userId: string) => `${SAVED_DECISIONS_KEY}.${userId}`;
const ownKey = () => keyOf(getState().profile.id ?? '');

/**
 * What this device has saved last, in all its tabs: the backend does not tell when something was
 * decided. The newest come first.
 */
export const readSavedDecisions = async (): Promise<Decision[]> => {
  const stored = await getItemFromKeyValueStore(ownKey());
  const decisions = Array.isArray(stored) ? stored.filter(isDecision) : [];
  hearOfDecisions(decisions);
  return decisions;
};

export const noteSavedDecision = async (decision: Decision) => {
  const key = ownKey();
  const earlier = (await readSavedDecisions()).slice(0, KEPT - 1);
  let room = KEPT_IDS - decision.ids.length;
  const kept = earlier.filter(({ ids }) => {
    room -= ids.length;
    return room >= 0;
  });
  await setItemToKeyValueStore(key, [decision, ...kept]);
};

export const forgetSavedDecisions = (userId: string) => removeItemFromKeyValueStore(keyOf(userId));
