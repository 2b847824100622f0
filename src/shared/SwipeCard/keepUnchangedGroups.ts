import type { TransactionRecord } from '@/contract/records/transactions';

const isSameGroup = (one: TransactionRecord[], other: TransactionRecord[]) =>
  one.length === other.length && one.every((expense, index) => expense === other[index]);

/** Groups that did not change stay the same lists, so that their cards are not drawn again. */
export const keepUnchangedGroups = (
  previous: TransactionRecord[][],
  next: TransactionRecord[][],
) => {
  const known = new Map(previous.map((group) => [group[0].id, group]));
  return next.map((group) => {
    const before = known.get(group[0].id);
    return before && isSameGroup(before, group) ? before : group;
  });
};
