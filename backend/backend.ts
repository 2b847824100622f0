import type { Store } from './domain/store';

/** What every part of the backend works with. */
export interface Backend {
  store: Store;
  /** Milliseconds since the epoch. */
  now(): number;
  /** A waiting time, shortened by the speed the backend runs at. */
  wait(milliseconds: number): number;
  log(line: string): void;
}
