import NetInfo from '@react-native-community/netinfo';
import type { Connected, Unsubscribe } from './types';

export type { Connected, Unsubscribe } from './types';

export const fetchIsConnected = async (): Promise<Connected> => {
  try {
    return (await NetInfo.fetch()).isConnected;
  } catch {
    return null;
  }
};

/** Calls `listener` at every change; the first call may come at once with the current state. */
export const subscribe = (listener: (connected: Connected) => void): Unsubscribe =>
  NetInfo.addEventListener((state) => listener(state.isConnected));
