type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * Compares the props one by one, and the named ones field by field: callers write such records in
 * place, so that each drawing brings a new one with the same content.
 */
export const sameProps =
  (...records: string[]) =>
  (previous: object, next: object): boolean => {
    const [before, after] = [previous, next] as Fields[];
    const names = Object.keys(before);
    const isSame = (name: string) => {
      const [a, b] = [before[name], after[name]];
      if (Object.is(a, b)) return name in after;
      return records.includes(name) && isRecord(a) && isRecord(b) && sameProps()(a, b);
    };
    return names.length === Object.keys(after).length && names.every(isSame);
  };
