/*
 * Narrows React Native's app state to the three values the app knows, on request and on each
 * change.
 */
import { AppState as NativeAppState } from 'react-native';
import type { AppState, AppStateListener } from './types';

export type { AppState, AppStateListener } from './types';

/**
 * Any other state, such as 'unknown', counts as active.
 */
const known = (state: string): AppState =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const currentAppState = (): AppState => known(NativeAppState.currentState);

export const subscribeToAppState = (listener: AppStateListener) => {
  const subscription = NativeAppState.addEventListener('change', (state) => listener(known(state)));
  return () => subscription.remove();
};
