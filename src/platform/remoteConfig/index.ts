import { record } from '../recorder';

export type RemoteValue = { value: string; source: 'static' | 'default' | 'remote' };

let defaults: Record<string, string> = {};
let fetched: Record<string, string> = {};
let active: Record<string, string> = {};

/**
 * Values that the service would send, as "key=value,key=value". Without any the defaults hold.
 */
const sent = (): Record<string, string> => {
  const text: string = process.env.EXPO_PUBLIC_REMOTE_CONFIG ?? '';
  const pairs = text.split(',').map((pair) => pair.split('='));
  return Object.fromEntries(pairs.filter(([key, value]) => key && value !== undefined));
};

export const setRemoteDefaults = async (values: Record<string, string | number>) => {
  defaults = Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));
  record('remoteConfig', 'setDefaults', values);
};

export const fetchRemoteConfig = async (cacheSeconds: number) => {
  record('remoteConfig', 'fetch', cacheSeconds);
  fetched = sent();
};

/** True when the fetched values differ from those in force. */
export const activateRemoteConfig = async (): Promise<boolean> => {
  const isNew = JSON.stringify(fetched) !== JSON.stringify(active);
  active = fetched;
  return isNew;
};

export const getRemoteValue = (key: string): RemoteValue => {
  if (Object.hasOwn(active, key)) return { value: active[key], source: 'remote' };
  if (Object.hasOwn(defaults, key)) return { value: defaults[key], source: 'default' };
  return { value: '', source: 'static' };
};
