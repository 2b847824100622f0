/** A value as script text. Old engines take two of JSON's characters for line breaks. */
export const literal = (value: unknown): string =>
  JSON.stringify(value)
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

/** The view may have moved to somebody else's page, which must learn nothing. */
export const onlyOnPagesOf = (origin: string, script: string): string =>
  `if (window.location.origin === ${literal(origin)}) { ${script} } true;`;

export const storeEntries = (entries: Record<string, string>): string =>
  Object.entries(entries)
    .map(([name, value]) => `window.localStorage.setItem(${literal(name)}, ${literal(value)});`)
    .join(' ');
