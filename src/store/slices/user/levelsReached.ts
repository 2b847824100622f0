/*
 * Returns the state it is given; without one, an empty object.
 */
import type { Action } from '@/store/storeRef';

export const levelsReached = (state: any = {}, _action: Action): any => state;
