import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type Store,
} from 'redux';
import { addBreadcrumb } from '@/platform/crashReporting';
import { fileStore } from '@/platform/fileStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { keepOtherTabsWaiting } from '@/platform/otherTabs';
import { SAVED_STATE_DROPPED, USER_LOGOUT } from './actionTypes';
import { createMigrate, migrations } from './migrations';
import { createPersistor } from './persistor';
import { loadPictures } from './pictures';
import type { RootState } from './rootState';
import { sliceReducers } from './sliceReducers';
import { mergeSavedState, RESTORED } from './snapshot';
import { type Action, bindStore, type Dispatch, type Thunk } from './storeRef';

/** Redux's own `dispatch` would let misspelt fields pass, so that it is left no action to take. */
export type AppStore = Store<RootState, never> & { dispatch: Dispatch };

const reduceSlices = combineReducers(sliceReducers) as unknown as Reducer<
  RootState,
  Action,
  Partial<RootState>
>;

const clearStorage = async (keptValues: readonly string[]) => {
  try {
    const keys = await keyValueStore.getAllKeys();
    const isKept = (key: string) => keptValues.some((start) => key.startsWith(start));
    await keyValueStore.multiRemove(keys.filter((key) => !isKept(key)));
  } catch {
    // The saved state goes all the same.
  }
  await fileStore.clear().catch(() => undefined);
};

/** Removes everything the user left on the device, but for values whose names begin so. */
export const clearAppData = (keptValues: readonly string[] = []): Promise<void> =>
  persistor.wipe(() => clearStorage(keptValues));

export const rootReducer = (state: RootState | undefined, action: Action): RootState => {
  if (action.type === SAVED_STATE_DROPPED) return reduceSlices(undefined, action);
  if (action.type !== USER_LOGOUT) return reduceSlices(state, action);
  // The experiments belong to the device, not to the user.
  const kept = state && {
    bucketInfo: state.bucketInfo,
    lastRestartedMachineTime: state.lastRestartedMachineTime,
  };
  return reduceSlices(kept, action);
};

const restorableReducer = (state: RootState | undefined, action: Action): RootState =>
  state && action.type === RESTORED
    ? mergeSavedState(state, action.saved)
    : rootReducer(state, action);

const asyncActions: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function' ? (action as Thunk)(dispatch as Dispatch, getState) : next(action);

/** In its queue the wipe comes before any save of what the store holds after the logout. */
const wipeAtLogout: Middleware = () => (next) => (action) => {
  const { type, keptValues } = action as Extract<Action, { type: typeof USER_LOGOUT }>;
  if (type === USER_LOGOUT) void keepOtherTabsWaiting(clearAppData(keptValues));
  return next(action);
};

export const sentryMiddleware: Middleware = () => (next) => (action) => {
  addBreadcrumb({
    message: (action as Action).type,
    category: 'redux action',
    level: 'info',
  });
  return next(action);
};

export const store = createStore(
  restorableReducer as Reducer<RootState, Action>,
  applyMiddleware(asyncActions, sentryMiddleware, wipeAtLogout, loadPictures),
) as unknown as AppStore;

bindStore(store);

export const persistor = createPersistor({
  getState: store.getState,
  subscribe: store.subscribe,
  restore: (saved) => store.dispatch({ type: RESTORED, saved }),
  migrate: createMigrate(migrations),
});
