import { fromPromise } from 'xstate';

import type { StateMap } from '../types';

/** Where a flow goes on when the stored question does not belong to it. */
export const childOr = (states: StateMap, name: string, fallback: string): string =>
  name in states ? name : fallback;

/** Asks a service on entry; whether its promise is kept or broken chooses what follows. */
export const askService = <F>(service: () => Promise<unknown>, onDone: string, onError: F) => ({
  src: fromPromise(() => service()),
  onDone,
  onError,
});
