/*
 * Plays the remote service from an environment variable. Values pass through three stages: a fetch
 * reads them, activation puts them in force, and only then does getValue see them, ahead of the
 * defaults.
 */
import { record } from '../recorder';
import type { RemoteConfig } from './types';

/**
 * Values that the service would send, as "key=value,key=value". Without any the defaults hold.
 */
const sent = (): Record<string, string> => {
  const text: string = process.env.EXPO_PUBLIC_REMOTE_CONFIG ?? '';
  const pairs = text.split(',').map((pair) => pair.split('='));
  // "askAI=1,x" gives { askAI: '1' }: a key without "=" drops out, while "x=" stays with an empty
  // value.
  return Object.fromEntries(pairs.filter(([key, value]) => key && value !== undefined));
};

export const createLocalConfig = (): RemoteConfig => {
  let defaults: Record<string, string> = {};
  let fetched: Record<string, string> = {};
  let active: Record<string, string> = {};
  return {
    setDefaults: async (values) => {
      defaults = Object.fromEntries(
        Object.entries(values).map(([key, value]) => [key, String(value)]),
      );
      record('remoteConfig', 'setDefaults', values);
    },
    fetch: async (cacheSeconds) => {
      record('remoteConfig', 'fetch', cacheSeconds);
      fetched = sent();
    },
    activate: async () => {
      // Compares text, so the same pairs in another order count as new.
      const isNew = JSON.stringify(fetched) !== JSON.stringify(active);
      active = fetched;
      return isNew;
    },
    getValue: (key) => {
      // Asks for the key, not the value, so an empty remote value still beats a default.
      if (Object.hasOwn(active, key)) return { value: active[key], source: 'remote' };
      if (Object.hasOwn(defaults, key)) return { value: defaults[key], source: 'default' };
      return { value: '', source: 'static' };
    },
  };
};
