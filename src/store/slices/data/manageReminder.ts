/*
 * Keeps its state, at first an empty object, whatever the action.
 */
import type { Action } from '@/store/storeRef';

export const manageReminder = (state: any = {}, _action: Action): any => state;
