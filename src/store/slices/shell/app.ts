/*
 * Returns its state unchanged for every action, starting from an empty object.
 */
import type { Action } from '@/store/storeRef';

export const app = (state: any = {}, _action: Action): any => state;
