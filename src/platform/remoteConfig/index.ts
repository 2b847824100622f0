/*
 * Passes every call on to one shared config, so that defaults, fetched values and active values
 * meet in the same object.
 */
import { createRemoteConfig } from './service';
import type { RemoteConfig } from './types';

export type { RemoteValue } from './types';

let started: RemoteConfig | undefined;

const config = (): RemoteConfig => {
  // Made by whichever call comes first, not when the module loads.
  started ??= createRemoteConfig();
  return started;
};

export const setRemoteDefaults: RemoteConfig['setDefaults'] = (values) =>
  config().setDefaults(values);

export const fetchRemoteConfig: RemoteConfig['fetch'] = (cacheSeconds) =>
  config().fetch(cacheSeconds);

export const activateRemoteConfig: RemoteConfig['activate'] = () => config().activate();

export const getRemoteValue: RemoteConfig['getValue'] = (key) => config().getValue(key);
