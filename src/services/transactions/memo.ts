/**
 * Works the value out once for each list or record. What the store holds is replaced and never
 * changed in place, so the same object always gives the same value.
 */
export const oncePer = <Source extends object, Value>(compute: (source: Source) => Value) => {
  const known = new WeakMap<Source, { value: Value }>();
  return (source: Source): Value => {
    let entry = known.get(source);
    if (!entry) {
      entry = { value: compute(source) };
      known.set(source, entry);
    }
    return entry.value;
  };
};
