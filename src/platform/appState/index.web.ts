/*
 * Derives the app's state from the page's visibility: a hidden page is in the background, any
 * other is active, and 'inactive' never occurs.
 */
import type { AppState, AppStateListener } from './types';

export type { AppState, AppStateListener } from './types';

export const currentAppState = (): AppState =>
  document.visibilityState === 'hidden' ? 'background' : 'active';

export const subscribeToAppState = (listener: AppStateListener) => {
  const report = () => listener(currentAppState());
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
};
