import { useRef } from 'react';

/**
 * Gives the list of before as long as the new one has the same entries: then the rows on the screen
 * stay as they are, and only those whose own record changed are drawn anew.
 */
export const useSameList = <Entry>(
  list: readonly Entry[],
  isSame: (one: Entry, other: Entry) => boolean = Object.is,
): readonly Entry[] => {
  const kept = useRef(list);
  const before = kept.current;
  const isUnchanged =
    before === list ||
    (before.length === list.length && before.every((entry, index) => isSame(entry, list[index])));
  if (!isUnchanged) kept.current = list;
  return kept.current;
};
