import { createTurns } from '@/constants/helpers/turns';
import { subscribeToAppState } from '@/platform/appState';
import { fileStore } from '@/platform/fileStore';
import type { RootState } from './rootState';
import {
  createSnapshotWriter,
  readSnapshot,
  SAVED_SLICES,
  type SavedState,
  SNAPSHOT_KEY,
  SNAPSHOT_VERSION,
  type Snapshot,
} from './snapshot';

/** Changes within this time are written together. */
const SAVE_DELAY = 500;

type Options = {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
  /** Lays the saved state over the store's own. */
  restore: (saved: SavedState) => void;
  /** Brings what was stored, or its absence, up to date. */
  migrate: (stored: Snapshot | undefined, version: number) => Promise<Snapshot | undefined>;
};

export type Persistor = {
  /** Fulfilled when the saved state is in the store; it never rejects. */
  restored: Promise<void>;
  isRestored(): boolean;
  /** Calls the listener once the saved state is in the store. Returns how to unsubscribe. */
  subscribe(listener: () => void): () => void;
  /** Writes what has changed now. */
  flush(): Promise<void>;
  /** Runs the wipe between two saves, then writes the whole state as it is after it. */
  wipe(clear: () => Promise<void>): Promise<void>;
};

/** Restores the store from the file store and keeps the copy there up to date. */
export const createPersistor = ({ getState, subscribe, restore, migrate }: Options): Persistor => {
  const snapshotText = createSnapshotWriter();
  const listeners = new Set<() => void>();
  let isRestored = false;
  let stored: readonly unknown[] | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  // Saves and wipes take turns, so that neither can undo what the other did last.
  const { inTurn } = createTurns();

  const savedSlices = () => {
    const state = getState();
    return SAVED_SLICES.map((name) => state[name]);
  };

  const isStored = () => savedSlices().every((slice, index) => slice === stored?.[index]);

  const save = async () => {
    if (isStored()) return;
    const written = savedSlices();
    try {
      await fileStore.setItem(SNAPSHOT_KEY, snapshotText(getState()));
      stored = written;
    } catch {
      // A full device may have room again at the next change.
      stored = undefined;
    }
  };

  const flush = async () => {
    clearTimeout(timer);
    timer = undefined;
    if (isRestored) await inTurn(save);
  };

  const saveSoon = () => {
    if (timer === undefined && !isStored()) timer = setTimeout(flush, SAVE_DELAY);
  };

  const readStored = async () => {
    const text = await fileStore.getItem(SNAPSHOT_KEY).catch(() => null);
    return text === null ? undefined : readSnapshot(text);
  };

  const start = async () => {
    try {
      const found = await readStored();
      const current = await migrate(found, SNAPSHOT_VERSION);
      if (current) restore(current.state);
      if (found?.version === SNAPSHOT_VERSION) stored = savedSlices();
      else if (current) saveSoon();
    } catch {
      // Whatever was stored, the app must start.
    }
    isRestored = true;
    subscribe(saveSoon);
    subscribeToAppState((appState) => {
      if (appState !== 'active') void flush();
    });
    for (const listener of [...listeners]) listener();
  };

  return {
    restored: start(),
    isRestored: () => isRestored,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    flush,
    wipe: (clear) => {
      const wiped = inTurn(async () => {
        await clear();
        stored = undefined;
      });
      void flush();
      return wiped;
    },
  };
};
