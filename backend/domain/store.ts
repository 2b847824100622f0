import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Database } from './types';
import { upgrade } from './upgrade';

const DATABASE_VERSION = 2;

export class BrokenStateError extends Error {}

export interface Store {
  db: Database;
  newId(): number;
  /** Notes that something has changed. */
  save(): void;
  /** Writes what has changed; before any answer that speaks of it. */
  flush(): void;
}

const emptyDatabase = (): Database => ({
  version: DATABASE_VERSION,
  nextId: 1001,
  users: [],
  sessions: {},
});

const isDatabase = (value: unknown): value is Database => {
  const db = value as Database | null;
  return (
    typeof db === 'object' &&
    db !== null &&
    db.version === DATABASE_VERSION &&
    Number.isInteger(db.nextId) &&
    Array.isArray(db.users) &&
    typeof db.sessions === 'object' &&
    db.sessions !== null
  );
};

const read = (file: string): Database => {
  let problem = 'it belongs to another version of the backend';
  try {
    const value = upgrade(JSON.parse(readFileSync(file, 'utf8')));
    if (isDatabase(value)) return value;
  } catch (error) {
    // A file that cannot be opened is not broken, and must stay where it is.
    if ((error as NodeJS.ErrnoException).code) throw error;
    problem = 'it is not complete JSON';
  }
  const aside = `${file}.broken-${new Date().toISOString().replace(/[:.]/g, '-')}`;
  renameSync(file, aside);
  throw new BrokenStateError(
    `The saved state could not be read (${problem}). It now lies in ${aside}; start again to begin with fresh data.`,
  );
};

export const openStore = (file: string | undefined): Store => {
  const db = file !== undefined && existsSync(file) ? read(file) : emptyDatabase();
  let isWritten = true;

  const write = (to: string) => {
    mkdirSync(dirname(to), { recursive: true });
    const temporary = `${to}.${process.pid}.tmp`;
    writeFileSync(temporary, JSON.stringify(db), { mode: 0o600 });
    renameSync(temporary, to);
    isWritten = true;
  };

  return {
    db,
    newId: () => db.nextId++,
    save: () => {
      isWritten = false;
    },
    flush: () => {
      if (file !== undefined && !isWritten) write(file);
    },
  };
};
