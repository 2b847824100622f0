/** A table that may be read with text from outside: an unknown key always gives undefined. */
export type LookupTable<V, K extends string = never> = Readonly<
  Record<K, V> & Record<string, V | undefined>
>;

/**
 * Copies the entries into a record without a prototype, so that "constructor" or "toString" are
 * never found by accident.
 */
export const lookupTable = <T extends object>(entries: T): T =>
  Object.assign(Object.create(null), entries);
