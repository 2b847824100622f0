import type { ClassificationPatch, TransactionId } from '@/contract/records/transactions';
import {
  getItemFromKeyValueStore,
  removeItemFromKeyValueStore,
  setItemToKeyValueStore,
} from '@/services/storage/keyValueStore';
import { getState } from '@/store/storeRef';

export type Decision = { madeAt: number; ids: TransactionId[]; patch: ClassificationPatch };

export const SAVED_DECISIONS_KEY = 'savedTransactionDecisions';
const KEPT = 200;

const keyOf = (userId: string) => `${SAVED_DECISIONS_KEY}.${userId}`;
const ownKey = () => keyOf(getState().profile.id ?? '');

/**
 * What this device has saved last, in all its tabs: the backend does not tell when something was
 * decided. The newest come first.
 */
export const readSavedDecisions = async (): Promise<Decision[]> => {
  const stored = await getItemFromKeyValueStore(ownKey());
  return Array.isArray(stored) ? stored : [];
};

export const noteSavedDecision = async (decision: Decision) => {
  const { madeAt, ids, patch } = decision;
  const earlier = await readSavedDecisions();
  await setItemToKeyValueStore(ownKey(), [{ madeAt, ids, patch }, ...earlier.slice(0, KEPT - 1)]);
};

export const forgetSavedDecisions = (userId: string) => removeItemFromKeyValueStore(keyOf(userId));
