/** Whether two lists of choices hold the same, in whatever order. */
export const hasSameEntries = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && other.every((entry) => one.includes(entry));
