import { record } from '../recorder';
import type { SocialProvider, SocialService } from './types';

/** A fixed test identity: the local backend knows its token, any other refuses it. */
const testIdentity = (provider: SocialProvider, email: string): SocialService => ({
  signIn: async () => {
    record('socialSignIn', provider);
    return {
      provider,
      idToken: `local-${provider.toLowerCase()}-identity`,
      email,
      firstName: 'Ada',
      lastName: 'Rivers',
    };
  },
  signOut: async () => record('socialSignIn', 'signOut', provider),
});

export const localServices: Record<SocialProvider, SocialService> = {
  GMAIL: testIdentity('GMAIL', 'ada.google@velmor.test'),
  APPLE: testIdentity('APPLE', 'ada.apple@velmor.test'),
};
