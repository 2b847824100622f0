import type { Store } from './domain/store';
import type { Scenario } from './scenarios';

/** What every part of the backend works with. */
export interface Backend {
  store: Store;
  scenario: Scenario;
  /** Milliseconds since the epoch. */
  now(): number;
  /** A waiting time, shortened by the speed the backend runs at. */
  wait(milliseconds: number): number;
  log(line: string): void;
}
