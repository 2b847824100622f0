/*
 * Wraps an Amplitude client so that each call is handed to `send` as a function and reaches the
 * client only when `send` runs it.
 */
import { createInstance, Identify } from '@amplitude/analytics-react-native';
import { sendAfterAnswer as send } from './send';
import type { Amplitude } from './types';
import { plainValue } from './values';

export const createAmplitude = (): Amplitude => {
  const client = createInstance();
  return {
    // The advertising id is kept out of what the client tracks.
    init: (key) =>
      send(() => client.init(key ?? '', undefined, { trackingOptions: { adid: false } })),
    track: (name, params) => send(() => client.track(name, params)),
    setUserId: (id) => send(() => client.setUserId(id)),
    setUserProperty: (name, value) =>
      send(() => client.identify(new Identify().set(name, plainValue(value)))),
    reset: () => send(() => client.reset()),
  };
};
