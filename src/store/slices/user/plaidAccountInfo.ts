/*
 * Gives back the very state it receives, or `{}` when there is none.
 */
import type { Action } from '@/store/storeRef';

export const plaidAccountInfo = (state: any = {}, _action: Action): any => state;
