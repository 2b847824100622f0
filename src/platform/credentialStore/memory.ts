import type { Credential, CredentialStore } from './types';

/** Lives as long as the process or the page. */
export const memoryCredentials = (): CredentialStore => {
  const entries = new Map<string, Credential>();
  return {
    set: async (service, username, password) => {
      entries.set(service, { username, password });
    },
    get: async (service) => entries.get(service) ?? null,
    remove: async (service) => {
      entries.delete(service);
    },
  };
};
