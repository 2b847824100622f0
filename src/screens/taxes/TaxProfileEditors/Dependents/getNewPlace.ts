import type { Dependent } from '@/taxProfile/answerForms';
import { pairsOf } from '@/taxProfile/pairs';
import { isSameAnswer } from '@/taxProfile/sameAnswer';

/** Where somebody stands after another device has changed the list; null when they are gone. */
export const getNewPlace = (
  place: number | null,
  before: readonly Dependent[],
  newer: readonly Dependent[],
) => {
  const dependent = place === null ? undefined : before[place];
  const found = dependent && pairsOf(before, newer).get(dependent);
  if (found) return newer.indexOf(found);
  // Where nobody stood yet, whoever has come may.
  return isSameAnswer(dependent, undefined) ? place : null;
};
