/*
 * Yields the state unchanged for every action, and an empty object at first.
 */
import type { Action } from '@/store/storeRef';

export const userAuthDetails = (state: any = {}, _action: Action): any => state;
