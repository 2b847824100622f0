export type QueryParams = object | [string, unknown][];

/** A list repeats its name, without brackets; what is null or absent is left out. */
export const toQueryString = (params: QueryParams): string => {
  const entries: [string, unknown][] = Array.isArray(params) ? params : Object.entries(params);
  return entries
    .flatMap(([name, value]) =>
      (Array.isArray(value) ? value : [value]).map((element) => [name, element] as const),
    )
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
};
