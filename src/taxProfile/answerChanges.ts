import {
  FIELD_ID,
  PERSONAL_DEDUCTIONS_ANSWER,
  TRAVEL_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { haveSameName, pairsOf } from './pairs';
import { hasSameEntries, isRecord, isSameAnswer, type Parts } from './sameAnswer';

type List = readonly unknown[];

const listOf = (value: unknown): List => (Array.isArray(value) ? value : []);

/** A blank entry may just have been added. */
const isSameList = (one: List, other: List) =>
  one.length === other.length && isSameAnswer(one, other);

/** Choices that say that nothing else holds. */
const EXCLUSIVE: List = [PERSONAL_DEDUCTIONS_ANSWER.NONE_OF_THE_ABOVE, TRAVEL_ANSWER.NO_I_DONT];

/** What was added, changed and removed since `base`, in the newest list. */
const withListChanges = (newest: List, changed: List, base: List): List => {
  if (isSameList(newest, base)) return changed;
  if (isSameList(changed, base)) return newest;

  const before = pairsOf(changed, base);
  const now = pairsOf(base, newest);
  const known = new Set(now.values());
  const addedThere = newest.filter((entry) => !known.has(entry));
  const addedTwice = pairsOf(
    changed.filter((entry) => !before.has(entry)),
    addedThere,
    haveSameName,
  );
  const own = changed.flatMap((entry) => {
    if (addedTwice.has(entry)) return [withChanges(addedTwice.get(entry), entry, undefined)];
    if (!before.has(entry)) return [entry];
    const old = before.get(entry);
    // Whoever was removed there does not come back.
    return now.has(old) ? [withChanges(now.get(old), entry, old)] : [];
  });
  const doubles = new Set(addedTwice.values());
  const merged = [...own, ...addedThere.filter((entry) => !doubles.has(entry))];

  const isExclusive = (entry: unknown) => EXCLUSIVE.includes(entry);
  const hasNewChoice = merged.some((entry) => !isExclusive(entry) && !base.includes(entry));
  const result = hasNewChoice ? merged.filter((entry) => !isExclusive(entry)) : merged;
  return hasSameEntries(result, newest) ? newest : result;
};

/** The lists in these fields hold one choice, which the next replaces. */
const SINGLE_CHOICES: readonly string[] = [FIELD_ID.STATE];

const withRecordChanges = (newest: Parts, changed: Parts, base: Parts): Parts => {
  const isKept = (key: string) => key in newest || !isSameAnswer(changed[key], base[key]);
  const partOf = (key: string) =>
    SINGLE_CHOICES.includes(key) && !isSameAnswer(changed[key], base[key])
      ? changed[key]
      : withChanges(newest[key], changed[key], base[key]);
  const parts = Object.keys(changed).filter(isKept);
  return { ...newest, ...Object.fromEntries(parts.map((key) => [key, partOf(key)])) };
};

/**
 * Lays what somebody has changed since `base` over the newest answer, field by field and entry by
 * entry. So each of two devices keeps what the other one saved.
 */
export const withChanges = <T>(newest: T, changed: T, base: T): T => {
  if (Array.isArray(changed)) return withListChanges(listOf(newest), changed, listOf(base)) as T;
  // Part by part, since a blank entry in one of its lists is a change too.
  if (isRecord(newest) && isRecord(changed))
    return withRecordChanges(newest, changed, isRecord(base) ? base : {}) as T;
  if (isSameAnswer(changed, base)) return newest;
  return changed;
};

/** Whether somebody may have changed one part of it and somebody else another. */
export const hasParts = (answer: unknown) => typeof answer === 'object' && answer !== null;
