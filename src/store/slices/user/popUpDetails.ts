/*
 * Leaves its state as it is on every action, starting from `{}`.
 */
import type { Action } from '@/store/storeRef';

export const popUpDetails = (state: any = {}, _action: Action): any => state;
