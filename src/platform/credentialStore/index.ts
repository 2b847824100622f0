/*
 * Keeps one username and password per service in the device's secure storage, as JSON text under
 * the service's name.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { Credential, CredentialStore } from './types';

export type { Credential, CredentialStore } from './types';

export const credentialStore: CredentialStore = {
  set: (service, username, password) =>
    setItemAsync(service, JSON.stringify({ username, password })),
  get: async (service) => {
    const text = await getItemAsync(service);
    // No entry gives null; text that is not JSON rejects the promise.
    return text ? (JSON.parse(text) as Credential) : null;
  },
  remove: (service) => deleteItemAsync(service),
};
