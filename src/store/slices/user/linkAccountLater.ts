/*
 * Passes its state through untouched, whatever action comes, beginning with `{}`.
 */
import type { Action } from '@/store/storeRef';

export const linkAccountLater = (state: any = {}, _action: Action): any => state;
