import type { Connected, Unsubscribe } from './types';

export type { Connected, Unsubscribe } from './types';

const current = (): Connected =>
  typeof navigator === 'undefined' || typeof navigator.onLine !== 'boolean'
    ? null
    : navigator.onLine;

export const fetchIsConnected = async (): Promise<Connected> => current();

/** Calls `listener` at every change; the first call may come at once with the current state. */
export const subscribe = (listener: (connected: Connected) => void): Unsubscribe => {
  const tell = () => listener(current());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
