import type { SAVED_STATE_DROPPED, USER_LOGOUT } from './actionTypes';
import type { sliceReducers } from './sliceReducers';
import type { RESTORED, SavedState } from './snapshot';

type Reducers = typeof sliceReducers;
export type RootState = { [Name in keyof Reducers]: ReturnType<Reducers[Name]> };

type ActionOf<Reducer extends (...args: never) => unknown> =
  Parameters<Reducer> extends [unknown, infer SliceAction] ? SliceAction : never;

/** What the slices say that they handle, and what concerns them all. */
export type Action =
  | { [Name in keyof Reducers]: ActionOf<Reducers[Name]> }[keyof Reducers]
  /** Entries of the key-value store that wait for the person's next sign-in may be named. */
  | { type: typeof USER_LOGOUT; keptValues?: readonly string[] }
  | { type: typeof SAVED_STATE_DROPPED }
  | { type: typeof RESTORED; saved: SavedState };
