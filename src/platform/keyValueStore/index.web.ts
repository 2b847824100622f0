/*
 * Gives the browser its key-value store, a `webSpace` made with `velmor.values.`.
 */
import { webSpace } from '../webSpace';

export type { KeyValueStore } from './types';

export const keyValueStore = webSpace('velmor.values.');
