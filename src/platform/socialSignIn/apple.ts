/*
 * Asks Apple's own sheet for a sign-in and turns the credential into the app's identity. The
 * authorization code, not the identity token, travels as `idToken`; a cancelled sheet becomes
 * null, while other errors go on to the caller.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import type { SocialIdentity } from './types';

const askApple = () =>
  signInAsync({
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  });

export const signIn = async (): Promise<SocialIdentity | null> => {
  try {
    const { authorizationCode, email, fullName, user, realUserStatus, state } = await askApple();
    return {
      provider: 'APPLE',
      idToken: authorizationCode ?? '',
      email,
      firstName: fullName?.givenName ?? null,
      lastName: fullName?.familyName ?? null,
      report: { realUserStatus, state },
      // Asks Apple anew at each call and gives the enum's name for the number: 1 becomes
      // 'AUTHORIZED', a number without a name 'UNKNOWN'.
      credentialState: async () =>
        AppleAuthenticationCredentialState[await getCredentialStateAsync(user)] ?? 'UNKNOWN',
    };
  } catch (error) {
    if ((error as { code?: unknown }).code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
};
