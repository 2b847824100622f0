/*
 * Holds an empty object from the start and changes it for no action.
 */
import type { Action } from '@/store/storeRef';

export const pendingAccountInfo = (state: any = {}, _action: Action): any => state;
