import type { User } from './types';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const layUnder = (stored: Fields, initial: Fields) => {
  for (const [name, value] of Object.entries(initial)) {
    const found = stored[name];
    if (found === undefined) stored[name] = value;
    else if (isRecord(found) && isRecord(value)) layUnder(found, value);
  }
};

const taken = new Set<string>();

/**
 * The fields that a feature adds to each user. They lie beside all others, so their names must be
 * free. Users who were stored before the feature, or one of its fields, existed get the initial values.
 */
export const userState = <State extends object>(initial: () => State) => {
  for (const name of Object.keys(initial())) {
    if (taken.has(name)) throw new Error(`Two features store a field called ${name}`);
    taken.add(name);
  }
  return (user: User): State => {
    const stored = user as User & State;
    layUnder(stored as Fields, initial() as Fields);
    return stored;
  };
};
