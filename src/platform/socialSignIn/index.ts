/*
 * Finds the service for a provider and passes preparation, sign-in and sign-out on to it. What
 * `loadService` gives comes first; without it the entry in `localServices` answers.
 */
import { localServices } from './local';
import { loadService } from './services';
import type { SocialProvider, SocialService } from './types';

export type { SocialIdentity } from './types';

export const AUTHORIZED = 'AUTHORIZED';

export const setSocialSignInAdapter = (
  provider: SocialProvider,
  signIn: SocialService['signIn'],
) => {
  // Replaces the whole entry, so its former `signOut` goes too, and `signOutOf` then does nothing
  // for it.
  localServices[provider] = { signIn };
};

const serviceOf = async (provider: SocialProvider) =>
  (await loadService(provider)) ?? localServices[provider];

export const prepareSignInWith = async (provider: SocialProvider) =>
  (await serviceOf(provider)).prepare?.();

/** Null when the person closed the provider's sheet. */
export const signInWith = async (provider: SocialProvider) => (await serviceOf(provider)).signIn();

export const signOutOf = async (provider: SocialProvider) =>
  (await serviceOf(provider)).signOut?.();
