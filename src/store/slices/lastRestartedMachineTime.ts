import { SET_MACHINE_RESTART_TIME } from '../actionTypes';

export const initialState = 0;

export type LastRestartedMachineTimeAction = { type: typeof SET_MACHINE_RESTART_TIME };

/** Milliseconds since the epoch; a new value rebuilds the root stack. */
export const lastRestartedMachineTime = (
  state: number = initialState,
  action: LastRestartedMachineTimeAction,
): number => (action.type === SET_MACHINE_RESTART_TIME ? Date.now() : state);
