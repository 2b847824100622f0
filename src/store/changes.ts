/** The list with the matching items replaced; the very same list when none matches. */
export const replaceWhere = <T>(
  list: T[],
  matches: (item: T) => boolean,
  replacement: (item: T) => T,
): T[] => {
  let changed: T[] | undefined;
  for (let index = 0; index < list.length; index++) {
    if (!matches(list[index])) continue;
    changed ??= list.slice();
    changed[index] = replacement(list[index]);
  }
  return changed ?? list;
};

/** The list without the matching items; the very same list when none matches. */
export const removeWhere = <T>(list: T[], matches: (item: T) => boolean): T[] =>
  list.some(matches) ? list.filter((item) => !matches(item)) : list;

/** Lays entries over a record whose keys come from outside: even "__proto__" is a plain key. */
export const withEntries = <T>(record: Record<string, T>, entries: [string, T][]) =>
  Object.fromEntries([...Object.entries(record), ...entries]);
