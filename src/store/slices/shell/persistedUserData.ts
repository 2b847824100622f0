/*
 * Returns its state unchanged for every action, with {} as the start.
 */
import type { Action } from '@/store/storeRef';

export const persistedUserData = (state: any = {}, _action: Action): any => state;
