import { SET_MACHINE_RESTART_TIME } from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

export const initialState = 0;

/** Milliseconds since the epoch; a new value rebuilds the root stack. */
export const lastRestartedMachineTime = (state: number = initialState, action: Action): number =>
  action.type === SET_MACHINE_RESTART_TIME ? Date.now() : state;
