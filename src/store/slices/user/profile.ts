/*
 * Reacts to no action: the state, empty at first, comes back as is.
 */
import type { Action } from '@/store/storeRef';

export const profile = (state: any = {}, _action: Action): any => state;
