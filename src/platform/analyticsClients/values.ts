import type { Params } from './types';

/** Some services know nothing but texts and numbers, and drop what holds anything else. */
export const plainValue = (value: unknown): string | number => {
  if (typeof value === 'string' || typeof value === 'number') return value;
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
};

export const plainValues = (params: Params): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, plainValue(value)]),
  );
