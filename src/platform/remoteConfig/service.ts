import { hasNativePart } from '../nativePart';
import { createLocalConfig } from './local';
import type { RemoteConfig } from './types';

const LONGEST_FETCH = 60_000;

/**
 * Its values shape the very first screen, so it is asked before anybody could be: it learns which
 * installed app asks, and nothing of who uses it.
 */
export const createRemoteConfig = (): RemoteConfig => {
  if (!hasNativePart('NativeRNFBTurboConfig')) return createLocalConfig();
  const firebase =
    require('@react-native-firebase/remote-config') as typeof import('@react-native-firebase/remote-config');
  const config = firebase.getRemoteConfig();
  return {
    setDefaults: async (values) => {
      config.defaultConfig = values;
    },
    fetch: (cacheSeconds) => {
      config.settings = {
        minimumFetchIntervalMillis: cacheSeconds * 1000,
        fetchTimeoutMillis: LONGEST_FETCH,
      };
      return firebase.fetchConfig(config);
    },
    activate: () => firebase.activate(config),
    getValue: (key) => {
      const value = firebase.getValue(config, key);
      return { value: value.asString(), source: value.getSource() };
    },
  };
};
