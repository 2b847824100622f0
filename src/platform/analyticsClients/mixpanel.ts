/*
 * Puts every call to Mixpanel behind the tracking answer; the client is created when the queued
 * `init` runs, so a call queued ahead of it finds no client and is dropped.
 */
import { Mixpanel as Client } from 'mixpanel-react-native';
import { sendAfterAnswer as send } from './send';
import type { Mixpanel } from './types';

export const createMixpanel = (): Mixpanel => {
  let client: Client | undefined;
  return {
    init: (projectToken) =>
      send(() => {
        // Only what the app tells, nothing of its own.
        client = new Client(projectToken ?? '', false);
        return client.init();
      }),
    track: (name, params) => send(() => client?.track(name, params)),
    identify: (id) => send(() => client?.identify(id)),
    registerSuperProperties: (properties) =>
      send(() => client?.registerSuperProperties(properties)),
  };
};
