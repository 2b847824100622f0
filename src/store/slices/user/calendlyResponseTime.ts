/*
 * Returns its state unchanged for every action, starting with {}.
 */
import type { Action } from '@/store/storeRef';

export const calendlyResponseTime = (state: any = {}, _action: Action): any => state;
