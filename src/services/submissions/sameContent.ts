/*
 * Decides whether an entry of the backend is what was sent, despite small differences in how it
 * was stored.
 */
import { toCents } from '@/constants/helpers/money';

/** Backends store texts without the blanks around them. */
export const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/**
 * Only the fields that were sent are compared; others that the entry has, such as its id, do not
 * matter.
 */
export const holds = (entry: object, content: object) => {
  const stored = new Map(Object.entries(entry));
  return Object.entries(content).every(
    ([name, sent]) => trimmed(stored.get(name)) === trimmed(sent),
  );
};

export const isSameAmount = (one: number, other: number) =>
  toCents(Math.abs(one)) === toCents(Math.abs(other));

const lettersOf = (name: string) => name.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');

/** The backend may write a merchant in its own way. */
export const isSameMerchant = (one: string, other: string) => {
  // Paper shop becomes papershop and is found in papershopberlin, whichever of the two was sent.
  const [shorter, longer] = [one, other].map(lettersOf).sort((a, b) => a.length - b.length);
  return longer.includes(shorter);
};

type Ids = readonly number[] | null | undefined;

export const areSameIds = (one: Ids, other: Ids) => {
  // Null and undefined make empty sets; order and duplicates do not count.
  const [ids, others] = [new Set(one), new Set(other)];
  return ids.size === others.size && [...ids].every((id) => others.has(id));
};
