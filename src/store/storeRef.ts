import type { Action, RootState } from './rootState';

export type { Action };
export type GetState = () => RootState;
export type Thunk<R = unknown> = (dispatch: Dispatch, getState: GetState) => R;
/** Gives back an action as it is, and what a thunk returns. */
export type Dispatch = <R = Action>(action: Action | Thunk<R>) => R;

type RunningStore = { getState: GetState; dispatch: Dispatch };

let running: RunningStore | undefined;

/** Called once by the store module; everything below the store reaches it through this file. */
export const bindStore = (store: RunningStore) => {
  running = store;
};

const bound = (): RunningStore => {
  if (!running) throw new Error('The store is not created yet');
  return running;
};

export const getState: GetState = () => bound().getState();
export const dispatch: Dispatch = (action) => bound().dispatch(action);
