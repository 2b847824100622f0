/*
 * Passes its state through unchanged; an undefined state becomes {}.
 */
import type { Action } from '@/store/storeRef';

export const taxProfile = (state: any = {}, _action: Action): any => state;
