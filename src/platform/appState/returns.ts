import { currentAppState, subscribeToAppState } from '@/platform/appState';

/** Calls each time the app comes back to the front. */
export const subscribeToReturns = (listener: () => void) => {
  let last = currentAppState();
  return subscribeToAppState((next) => {
    if (last !== 'active' && next === 'active') listener();
    last = next;
  });
};
