/*
 * Ignores the action and returns the state, which defaults to an empty object.
 */
import type { Action } from '@/store/storeRef';

export const plaidLinkData = (state: any = {}, _action: Action): any => state;
