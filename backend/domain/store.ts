import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Database } from './types';
import { upgrade } from './upgrade';

const DATABASE_VERSION = 2;

export class BrokenStateError extends Error {}

export interface Store {
  db: Database;
  newId(): number;
  /** Writes soon; many changes in a row cost one write. */
  save(): void;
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
  let timer: NodeJS.Timeout | undefined;

  const write = () => {
    timer = undefined;
    if (file === undefined) return;
    mkdirSync(dirname(file), { recursive: true });
    const temporary = `${file}.${process.pid}.tmp`;
    writeFileSync(temporary, JSON.stringify(db), { mode: 0o600 });
    renameSync(temporary, file);
  };

  return {
    db,
    newId: () => db.nextId++,
    save: () => {
      if (file === undefined || timer) return;
      timer = setTimeout(write, 100);
      timer.unref?.();
    },
    flush: () => {
      if (!timer) return;
      clearTimeout(timer);
      write();
    },
  };
};
